import { createStylesWhenUsed } from './lazyStyles.web';
import { measureTogether } from './measureTogether.web';

/** The browser scales texts and draws scroll bars by itself. */
export const setFrameworkDefaults = () => {
  createStylesWhenUsed();
  measureTogether();
};
