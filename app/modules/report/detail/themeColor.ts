import { createContext, useContext } from 'react';
import { CORNFLOWER_BLUE } from '@/components/tokens';

/** The colour of the report module that a page belongs to. */
export const ThemeColor = createContext<string>(CORNFLOWER_BLUE);

export const useThemeColor = () => useContext(ThemeColor);
