interface LockableOrientation {
  lock?(orientation: 'portrait' | 'landscape'): Promise<void>;
}

const orientation = screen.orientation as LockableOrientation | undefined;

// Browsers only turn a full-screen page; a window keeps the shape that its user gave it.
const lock = async (direction: 'portrait' | 'landscape') => {
  await orientation?.lock?.(direction).catch(() => {});
};

export const lockPortrait = (): Promise<void> => lock('portrait');
export const lockLandscape = (): Promise<void> => lock('landscape');
