import { openCameraWindow } from './cameraWindow';
import type { Picture } from './imagePicker';

export type { Picture };

const measure = async (file: Blob): Promise<Picture> => {
  const picture = new Image();
  picture.src = URL.createObjectURL(file);
  await picture.decode().catch(() => {});
  return {
    uri: picture.src,
    width: picture.naturalWidth,
    height: picture.naturalHeight,
    mime: file.type,
  };
};

const openFileDialog = (capture?: 'user' | 'environment') =>
  new Promise<Blob | undefined>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    if (capture) input.capture = capture;
    input.addEventListener('change', () => resolve(input.files?.[0]));
    input.addEventListener('cancel', () => resolve(undefined));
    input.click();
  });

export const choosePicture = async (): Promise<Picture | undefined> => {
  const file = await openFileDialog();
  return file && measure(file);
};

export const takePicture = async (isFront: boolean): Promise<Picture | undefined> => {
  const side = isFront ? 'user' : 'environment';
  // Where the page may not use a camera itself, a phone still offers its own in the file dialog.
  const file = await openCameraWindow(side).catch(() => openFileDialog(side));
  return file && measure(file);
};
