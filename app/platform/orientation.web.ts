interface LockableOrientation {
  lock?(orientation: 'portrait'): Promise<void>;
}

const orientation = screen.orientation as LockableOrientation | undefined;

// Browsers only turn a full-screen page; a window keeps the shape that its user gave it.
export const lockPortrait = async (): Promise<void> => {
  await orientation?.lock?.('portrait').catch(() => {});
};
