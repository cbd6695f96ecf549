import type { ViewRef } from './viewCapture';

export type { ViewRef };

export const captureView = async (view: ViewRef): Promise<string> => {
  const { domToCanvas } = await import('modern-screenshot');
  const element = (view && 'current' in view ? view.current : view) as HTMLElement;
  // As sharp as a phone's.
  const canvas = await domToCanvas(element, { scale: Math.max(2, window.devicePixelRatio) });
  const context = canvas.getContext('2d');
  if (context) {
    // A JPEG shows what is transparent as black.
    context.globalCompositeOperation = 'destination-over';
    context.fillStyle = '#fff';
    context.fillRect(0, 0, canvas.width, canvas.height);
  }
  const picture = await new Promise<Blob | null>((resolve) => {
    canvas.toBlob(resolve, 'image/jpeg', 0.8);
  });
  if (!picture) throw new Error('The view can’t be captured');
  return URL.createObjectURL(picture);
};
