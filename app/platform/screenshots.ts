/** Reports every screenshot that the user takes, until the returned function is called. */
export const watchScreenshots = async (onScreenshot: () => void): Promise<() => void> => {
  const { addScreenshotListener } = await import('expo-screen-capture');
  const subscription = addScreenshotListener(onScreenshot);
  return () => subscription.remove();
};
