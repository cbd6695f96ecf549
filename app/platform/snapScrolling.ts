/** Thrown content rolls on as far as it would get in this time, in milliseconds, at its last speed. */
const ROLL = 180;
/** A mouse that moves fewer points than this is clicking. */
const CLICK = 4;

interface Options {
  horizontal?: boolean;
  /** The length of a row or page. */
  getStep: () => number;
  onSettle: (index: number) => void;
}

/**
 * Follows a scrolling element of the browser that snaps to its children, and lets a mouse drag it
 * like a finger. The scrolling itself stays the browser's own, which a busy page cannot disturb.
 */
export const followSnapScrolling = (
  element: HTMLElement,
  { horizontal = false, getStep, onSettle }: Options,
) => {
  const edge = horizontal ? 'scrollLeft' : 'scrollTop';
  const getMouse = (event: MouseEvent) => (horizontal ? event.clientX : event.clientY);
  let target: number | undefined;
  let drag:
    | { mouse: number; last: number; offset: number; time: number; speed: number }
    | undefined;
  let isMoved = false;
  let waiting: ReturnType<typeof setTimeout> | undefined;

  /** Hidden rows have no length. */
  const indexAt = (offset: number) => Math.round(offset / (getStep() || 1));
  const getPosition = () => target ?? indexAt(element[edge]);

  const settle = () => {
    if (drag && isMoved) return;
    const index = getPosition();
    target = undefined;
    element.style.removeProperty('scroll-snap-type');
    onSettle(index);
  };

  const onScrollEnd = () => {
    // An earlier movement has ended, the way to the target still goes on.
    if (target !== undefined && indexAt(element[edge]) !== target) return;
    settle();
  };

  const turnTo = (index: number, animated: boolean) => {
    const room = horizontal
      ? element.scrollWidth - element.clientWidth
      : element.scrollHeight - element.clientHeight;
    const offset = Math.max(0, Math.min(index * getStep(), room));
    if (Math.abs(element[edge] - offset) < 1) {
      target = undefined;
      settle();
      return;
    }
    target = indexAt(offset);
    element.scrollTo({
      [horizontal ? 'left' : 'top']: offset,
      behavior: animated ? 'smooth' : 'instant',
    });
  };

  const release = ({ timeStamp }: PointerEvent) => {
    if (!drag) return;
    const { speed, time, offset } = drag;
    drag = undefined;
    if (!isMoved) return;
    const roll = timeStamp - time < 60 ? speed * ROLL : 0;
    const index = indexAt(element[edge] + roll);
    // Wheels roll on as far as they are thrown, pages turn one at a time.
    const from = indexAt(offset);
    turnTo(horizontal ? Math.max(from - 1, Math.min(index, from + 1)) : index, true);
  };

  const listeners: { [name in keyof HTMLElementEventMap]?: (event: any) => void } = {
    scrollend: onScrollEnd,
    wheel: () => {
      target = undefined;
    },
    pointerdown: (event: PointerEvent) => {
      target = undefined;
      isMoved = false;
      if (event.pointerType !== 'mouse' || event.button !== 0) return;
      const mouse = getMouse(event);
      drag = { mouse, last: mouse, offset: element[edge], time: event.timeStamp, speed: 0 };
    },
    pointermove: (event: PointerEvent) => {
      if (!drag) return;
      // The button was let go outside of the window.
      if (!event.buttons) return release(event);
      const mouse = getMouse(event);
      // A browser also reports a still mouse when something has moved below it.
      if (mouse === drag.last) return;
      drag.last = mouse;
      const distance = mouse - drag.mouse;
      if (!isMoved) {
        if (Math.abs(distance) < CLICK) return;
        isMoved = true;
        element.setPointerCapture(event.pointerId);
        element.style.setProperty('scroll-snap-type', 'none');
      }
      const before = element[edge];
      element[edge] = drag.offset - distance;
      // When the mouse moved, not when a busy page learns of it.
      const now = event.timeStamp;
      const speed = (element[edge] - before) / Math.max(1, now - drag.time);
      drag.speed = drag.speed * 0.4 + speed * 0.6;
      drag.time = now;
    },
    pointerup: release,
    pointercancel: release,
    // A picture or link would be carried off instead.
    dragstart: (event: Event) => event.preventDefault(),
  };
  if (!('onscrollend' in window)) {
    listeners.scroll = () => {
      clearTimeout(waiting);
      waiting = setTimeout(onScrollEnd, 150);
    };
  }
  // The click that ends a drag presses nothing.
  const swallow = (event: Event) => {
    if (!isMoved) return;
    isMoved = false;
    event.preventDefault();
    event.stopPropagation();
  };

  for (const [name, listener] of Object.entries(listeners)) {
    element.addEventListener(name, listener, { passive: name !== 'dragstart' });
  }
  element.addEventListener('click', swallow, true);
  return {
    getPosition,
    turnTo,
    stop: () => {
      clearTimeout(waiting);
      for (const [name, listener] of Object.entries(listeners)) {
        element.removeEventListener(name, listener);
      }
      element.removeEventListener('click', swallow, true);
    },
  };
};
