import { useEffect, useState } from 'react';
import { userWork } from '@/core/state/userWork';

/**
 * What is being written, kept only as long as the screen is open. When an expired session closes it,
 * the same user goes on where he was.
 */
export const useDraft = <Draft>(name: string) => {
  const [work] = useState(() => userWork<Draft>(`community ${name}`));
  const [first] = useState(work.read);
  // Once the session has ended there is nobody whose draft could be forgotten.
  useEffect(() => work.forget, [work]);
  return [first, work.keep] as const;
};
