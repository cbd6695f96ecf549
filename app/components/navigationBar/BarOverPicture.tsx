import { KLNavigationBar, type KLNavigationBarProps } from './KLNavigationBar';

/** Lets the picture at the top of a page show through; the title comes once that is scrolled away. */
export const BarOverPicture = ({
  isScrolled,
  middle,
  ...bar
}: KLNavigationBarProps & { isScrolled: boolean }) => (
  <KLNavigationBar
    middle={isScrolled ? middle : ''}
    isBlur={isScrolled}
    isTransparent={!isScrolled}
    hasBottomBorder={isScrolled}
    blurType={isScrolled ? 'light' : 'dark'}
    {...bar}
  />
);
