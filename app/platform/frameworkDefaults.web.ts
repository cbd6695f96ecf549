import { animateDirectly } from './animateDirectly.web';
import { createStylesWhenUsed } from './lazyStyles.web';
import { measureTogether } from './measureTogether.web';
import { drawGradientsPlainly } from './plainGradients.web';
import { drawPicturesPlainly } from './plainPictures.web';

/** The browser scales texts and draws scroll bars by itself. */
export const setFrameworkDefaults = () => {
  animateDirectly();
  createStylesWhenUsed();
  measureTogether();
  drawGradientsPlainly();
  drawPicturesPlainly();
};
