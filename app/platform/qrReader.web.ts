const loadPicture = async (address: string) => {
  const picture = new Image();
  picture.src = address;
  await picture.decode();
  return picture;
};

// A code that is small in a large photo needs its details; most are found in the smaller form.
const longestSides = [1000, 2500];

export const readQRCode = async (uri: string, base64?: string): Promise<string[]> => {
  const [{ default: jsQR }, picture] = await Promise.all([
    import('jsqr'),
    loadPicture(base64 ? `data:image/jpeg;base64,${base64}` : uri),
  ]);
  const { naturalWidth, naturalHeight } = picture;
  const canvas = document.createElement('canvas');
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context) throw new Error('The browser can’t read pictures');
  for (const side of longestSides) {
    const scale = Math.min(1, side / Math.max(naturalWidth, naturalHeight));
    canvas.width = Math.max(1, Math.round(naturalWidth * scale));
    canvas.height = Math.max(1, Math.round(naturalHeight * scale));
    context.drawImage(picture, 0, 0, canvas.width, canvas.height);
    const { data, width, height } = context.getImageData(0, 0, canvas.width, canvas.height);
    const code = jsQR(data, width, height);
    if (code) return [code.data];
    if (scale === 1) break;
  }
  return [];
};
