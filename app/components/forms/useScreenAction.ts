import { useIsInFront } from './useIsInFront';
import { useSendOnce } from './useSendOnce';

/** Runs one action of a screen at a time, and none once it has opened the next screen. */
export const useScreenAction = () => {
  const isInFront = useIsInFront();
  return useSendOnce(async (act: () => unknown) => {
    if (isInFront()) await act();
  });
};
