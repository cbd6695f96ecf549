import { Platform } from 'react-native';

/** For screens that a phone leaves by its own back key or gesture: a browser has neither. */
export const browserBack = Platform.OS === 'web' ? 'back' : 'none';
