/** A page learns nothing of screenshots. */
export const watchScreenshots =
  async (_onScreenshot: () => void): Promise<() => void> =>
  () => {};
