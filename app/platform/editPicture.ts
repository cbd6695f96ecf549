export interface Region {
  originX: number;
  originY: number;
  width: number;
  height: number;
}

interface Edit {
  /** In pixels of the picture. */
  crop?: Region;
  /** The new size; with one side given the other follows. */
  resize?: { width?: number; height?: number };
  /** Keeps transparent parts. */
  isPng?: boolean;
  /** From 0 to 1, without effect on a PNG. */
  quality?: number;
  base64?: boolean;
}

export interface EditedPicture {
  uri: string;
  width: number;
  height: number;
  base64?: string;
}

/** Writes a changed copy of a picture, upright however the camera was held. */
export const editPicture = async (
  uri: string,
  { crop, resize, isPng, quality = 1, base64 }: Edit,
): Promise<EditedPicture> => {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const context = ImageManipulator.manipulate(uri);
  if (crop) context.crop(crop);
  if (resize) context.resize(resize);
  const image = await context.renderAsync();
  const edited = await image.saveAsync({
    format: isPng ? SaveFormat.PNG : SaveFormat.JPEG,
    compress: quality,
    base64,
  });
  context.release();
  image.release();
  return edited;
};
