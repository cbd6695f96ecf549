const offerDownload = (path: string, name: string) => {
  const link = document.createElement('a');
  link.href = path;
  link.download = name;
  link.click();
  return name;
};

/** A browser has no album: the picture becomes a download. */
export const saveToAlbum = async (path: string): Promise<string> =>
  offerDownload(path, `${Date.now()}.jpg`);

export const downloadToAlbum = async (
  url: string,
  name: string,
  headers?: Record<string, string>,
): Promise<string> => {
  const reply = await fetch(url, { headers });
  if (!reply.ok) throw new Error(`The picture can’t be loaded: ${reply.status}`);
  const path = URL.createObjectURL(await reply.blob());
  // The browser reads it only after this turn.
  setTimeout(() => URL.revokeObjectURL(path), 60_000);
  return offerDownload(path, name);
};
