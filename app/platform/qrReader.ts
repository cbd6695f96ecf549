/** Texts of the QR codes in a picture; rejects when the picture can't be read. */
export const readQRCode = async (uri: string, base64?: string): Promise<string[]> => {
  const { scanFromURLAsync } = await import('expo-camera');
  const found = await scanFromURLAsync(uri || `data:image/jpeg;base64,${base64}`, ['qr']);
  return found.map((code) => code.data);
};
