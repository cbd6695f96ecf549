import { useContext, useEffect, useRef, useState } from 'react';
import type { askedAhead } from '@/core/requests/askedAhead';
import { IsInFrontContext } from './overlays/isInFront';

/**
 * What has been asked for ahead: nothing until it is there. After a failure it is asked for again when
 * the user leaves the screen or comes back, since nothing else tells that it is missing.
 */
export const useAskedAhead = <Reply>({ peek, take }: ReturnType<typeof askedAhead<Reply>>) => {
  const [reply, setReply] = useState(peek);
  const isDue = useRef(true);
  const isInFront = useContext(IsInFrontContext);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change is another chance
  useEffect(() => {
    if (!isDue.current) return;
    isDue.current = false;
    take().then(setReply, () => {
      isDue.current = true;
    });
  }, [take, isInFront]);
  return reply;
};
