import { TextInput } from 'react-native';
import { measureTogether } from './measureTogether.web';

/**
 * The browser scales texts and draws scroll bars by itself. Some refuse the style rules of text
 * fields, and look up where those came from: that is quickest before anything draws.
 */
export const setFrameworkDefaults = () => {
  void TextInput;
  measureTogether();
};
