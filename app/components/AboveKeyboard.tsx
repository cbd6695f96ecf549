import { Platform, View } from 'react-native';
import { KeyboardAvoider } from './KeyboardAvoider';

/**
 * A page that ends above the keyboard. On Android every screen does; on iOS web pages make room for
 * it themselves.
 */
export const AboveKeyboard = Platform.OS === 'ios' ? KeyboardAvoider : View;
