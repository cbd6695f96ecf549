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
  const { File, Paths } = await import('expo-file-system');
  const target = new File(Paths.cache, name);
  const file = await File.downloadFileAsync(url, target, { headers, idempotent: true });
  try {
    return await saveToAlbum(file.uri);
  } finally {
    file.delete();
  }
};
