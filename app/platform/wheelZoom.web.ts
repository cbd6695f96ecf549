import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';

export const useWheelZoom = (
  view: RefObject<View | null>,
  onZoom: (factor: number, x: number, y: number) => void,
) => {
  const newest = useRef(onZoom);
  newest.current = onZoom;

  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    // Else fingers would scroll and zoom the page.
    element.style.touchAction = 'none';
    const zoom = (event: WheelEvent) => {
      // Pinching a trackpad would zoom the whole page.
      event.preventDefault();
      const { left, top } = element.getBoundingClientRect();
      const factor = Math.exp(-event.deltaY * (event.ctrlKey ? 0.01 : 0.002));
      newest.current(factor, event.clientX - left, event.clientY - top);
    };
    element.addEventListener('wheel', zoom, { passive: false });
    return () => element.removeEventListener('wheel', zoom);
  }, [view]);
};
