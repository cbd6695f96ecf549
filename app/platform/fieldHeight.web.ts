import type { TextInput } from 'react-native';

/** The height of the text. The browser gives none below that of the field: hence it folds up. */
export const measureText = (input: TextInput): number => {
  const field = input as unknown as HTMLTextAreaElement;
  const { height, minHeight } = field.style;
  Object.assign(field.style, { height: '0', minHeight: '0' });
  const { scrollHeight } = field;
  Object.assign(field.style, { height, minHeight });
  return scrollHeight;
};
