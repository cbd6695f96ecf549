import { animateDirectly } from './animateDirectly.web';
import { createStylesWhenUsed } from './lazyStyles.web';
import { measureTogether } from './measureTogether.web';

/** The browser scales texts and draws scroll bars by itself. */
export const setFrameworkDefaults = () => {
  animateDirectly();
  createStylesWhenUsed();
  measureTogether();
};
