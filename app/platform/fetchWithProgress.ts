/** Downloads a file in the browser and tells how far it is. */
export const fetchWithProgress = async (
  url: string,
  onProgress: (progress: { receivedBytes: number; totalBytes: number }) => void,
): Promise<void> => {
  const { ok, body, headers } = await fetch(url);
  if (!ok || !body) throw new Error('The download has failed');
  const totalBytes = Number(headers.get('content-length'));
  let receivedBytes = 0;
  const reader = body.getReader();
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    receivedBytes += part.value.byteLength;
    onProgress({ receivedBytes, totalBytes });
  }
};
