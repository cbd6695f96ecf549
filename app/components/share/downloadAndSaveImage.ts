/** Saves a picture of the phone or of an address to the photo album. */
export const downloadAndSaveImage = async (
  _uri: string,
  _headers?: Record<string, string>,
): Promise<void> => {
  throw new Error('Not built yet');
};
