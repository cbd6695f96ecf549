import type { TextStyle } from 'react-native';
import { textStyles } from '@/components/tokens';

/** The long texts of report items. */
export const paragraph: TextStyle = { ...textStyles.module_details, lineHeight: 24 };
