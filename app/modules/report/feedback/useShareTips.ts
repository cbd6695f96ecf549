import { useEffect, useState } from 'react';
import { appStorage } from '@/core/storage';

/** Whether the reader has never shared such a page, and what ends that. */
export const useShareTips = (key: string) => {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    appStorage.load({ key }).catch(() => setIsShown(true));
  }, [key]);
  const end = () => {
    if (!isShown) return;
    setIsShown(false);
    appStorage.save({ key, data: false }).catch(() => {});
  };
  return [isShown, end] as const;
};
