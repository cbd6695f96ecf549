import { PixelRatio } from 'react-native';

/** Texts follow the system's font size, but not so far that a screen falls apart. */
export const MAX_FONT_SCALE = 1.3;

/** By how much texts are enlarged. */
export const getFontScale = () => Math.min(PixelRatio.getFontScale(), MAX_FONT_SCALE);
