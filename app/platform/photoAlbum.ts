const toFileAddress = (path: string) => (path.startsWith('/') ? `file://${path}` : path);

/** Adds a picture of the phone to the photo album and gives its id there. */
export const saveToAlbum = async (path: string): Promise<string> => {
  const { Asset } = await import('expo-media-library');
  return (await Asset.create(toFileAddress(path))).id;
};

/** Loads a picture and adds it to the photo album under a name. */
export const downloadToAlbum = async (
  url: string,
  name: string,
  headers?: Record<string, string>,
): Promise<string> => {
  const { deleteFile, downloadToCache } = await import('./files');
  const file = await downloadToCache({ url, name, headers });
  try {
    return await saveToAlbum(file);
  } finally {
    await deleteFile(file);
  }
};
