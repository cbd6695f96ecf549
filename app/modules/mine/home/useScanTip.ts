import { useEffect, useState } from 'react';
import { appStorage } from '@/core/storage';

const key = 'isScanTips';

/** The hint at the scan button, until the scanner has been opened from here once. */
export const useScanTip = (isWanted: boolean) => {
  const [isDue, setIsDue] = useState(false);

  useEffect(() => {
    if (!isWanted) return;
    // Only what has never been written can't be read.
    appStorage.load({ key }).catch(() => setIsDue(true));
  }, [isWanted]);

  const settle = () => {
    if (!isDue) return;
    setIsDue(false);
    appStorage.save({ key, data: false }).catch(() => {});
  };
  return [isDue && isWanted, settle] as const;
};
