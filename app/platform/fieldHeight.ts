import type { TextInput } from 'react-native';

/** A phone tells each change of the text's height by itself. */
export const measureText = undefined as ((input: TextInput) => number) | undefined;
