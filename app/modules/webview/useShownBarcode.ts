import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { getBarcode } from '@/core/state/selectors';
import { useAppSelector } from '@/core/state/store';

/**
 * For whom a page stands there, to be its key: what the app has handed to it stays as it was. It
 * follows whoever is current once it is in front, as the pages' hub knows only one.
 */
export const useShownBarcode = (isFixed = false) => {
  const current = useAppSelector((state) => getBarcode(state));
  const isFocused = useIsFocused();
  const [shown, setShown] = useState(current);
  // While a session ends there is nobody.
  if (!isFixed && isFocused && current && current !== shown) setShown(current);
  return shown;
};
