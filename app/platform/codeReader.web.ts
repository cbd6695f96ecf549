import { prepareZXingModule, type ReaderOptions, readBarcodes } from 'zxing-wasm/reader';

// Otherwise the decoder would be fetched from a foreign server.
prepareZXingModule({
  overrides: { locateFile: () => require('zxing-wasm/reader/zxing_reader.wasm') },
});

const canvas = document.createElement('canvas');
const context = canvas.getContext('2d', { willReadFrequently: true });

/** Texts of the codes in a picture or in a video's current frame, which is made smaller when large. */
export const readCodes = async (
  picture: HTMLImageElement | HTMLVideoElement,
  formats: ReaderOptions['formats'],
  longestSide: number,
): Promise<string[]> => {
  if (!context) throw new Error('The browser can’t read pictures');
  const [width, height] =
    picture instanceof HTMLVideoElement
      ? [picture.videoWidth, picture.videoHeight]
      : [picture.naturalWidth, picture.naturalHeight];
  const scale = Math.min(1, longestSide / Math.max(width, height));
  canvas.width = Math.max(1, Math.round(width * scale));
  canvas.height = Math.max(1, Math.round(height * scale));
  context.drawImage(picture, 0, 0, canvas.width, canvas.height);
  const codes = await readBarcodes(context.getImageData(0, 0, canvas.width, canvas.height), {
    formats,
  });
  return codes.filter(({ isValid }) => isValid).map(({ text }) => text);
};
