import { useEffect, useState } from 'react';
import { fetchSingleDescription } from '@/core/api/content';
import { type Explanation, explain } from './explain';

/** Loads an explanation beforehand, so that it opens at once. Without one a press does nothing. */
export const useExplanation = (key: string) => {
  const [explanation, setExplanation] = useState<Explanation>();
  useEffect(() => {
    fetchSingleDescription<string>(key).then(
      ({ data }) => setExplanation(data ?? undefined),
      () => {},
    );
  }, [key]);
  return () => explain(explanation);
};
