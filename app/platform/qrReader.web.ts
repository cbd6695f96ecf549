export const readQRCode = async (uri: string, base64?: string): Promise<string[]> => {
  const picture = new Image();
  picture.src = base64 ? `data:image/jpeg;base64,${base64}` : uri;
  const [{ readCodes }] = await Promise.all([import('./codeReader.web'), picture.decode()]);
  // Large enough for a small code in a large photo.
  return readCodes(picture, ['QRCode'], 2500);
};
