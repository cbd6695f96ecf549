import { useIsInFront } from '@/components/forms/useIsInFront';
import { useSendOnce } from '@/components/forms/useSendOnce';

/** Runs one action of a screen at a time, and none once it has opened the next screen. */
export const useStepAction = () => {
  const isInFront = useIsInFront();
  return useSendOnce(async (act: () => unknown) => {
    if (isInFront()) await act();
  });
};
