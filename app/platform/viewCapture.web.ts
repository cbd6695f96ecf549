import type { ViewRef } from './viewCapture';

export type { ViewRef };

export const captureView = async (view: ViewRef): Promise<string> => {
  const { domToBlob } = await import('modern-screenshot');
  const element = (view && 'current' in view ? view.current : view) as HTMLElement;
  const picture = await domToBlob(element, {
    type: 'image/jpeg',
    quality: 0.8,
    // As sharp as a phone's.
    scale: Math.max(2, window.devicePixelRatio),
    backgroundColor: '#fff',
  });
  return URL.createObjectURL(picture);
};
