import { useCallback, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Whether a list has left its top, for the look of the bar that floats over it. */
export const useScrolled = (limit = 56) => {
  const [isScrolled, setScrolled] = useState(false);
  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setScrolled(nativeEvent.contentOffset.y > limit),
    [limit],
  );
  return { isScrolled, onScroll };
};
