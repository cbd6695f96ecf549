import { useEffect, useState } from 'react';

const DELAY = 300;

/** When an indicator was last taken away: the one that follows at once goes on showing. */
let lastShown = 0;

/** True when something has been loading for a while: quick loads must not flash. */
export const useIsLate = () => {
  const [isLate, setIsLate] = useState(() => Date.now() - lastShown < 100);

  useEffect(() => {
    if (!isLate) {
      const timer = setTimeout(() => setIsLate(true), DELAY);
      return () => clearTimeout(timer);
    }
    return () => {
      lastShown = Date.now();
    };
  }, [isLate]);

  return isLate;
};
