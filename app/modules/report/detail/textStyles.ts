import type { TextStyle } from 'react-native';
import { fonts } from '@/components/tokens';

/** The long texts of report items. */
export const paragraph: TextStyle = {
  ...fonts.regular,
  fontSize: 14,
  lineHeight: 24,
  color: '#666666',
};
