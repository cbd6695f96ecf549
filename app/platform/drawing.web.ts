import type { createElement } from 'react';
import type { SvgProps } from 'react-native-svg';

const { unstable_createElement: createStyled }: { unstable_createElement: typeof createElement } =
  require('react-native');

/**
 * For icons, of which a list has one in each row, and what the first screens show. The library's own
 * can do more, take longer and would have to be there at the start.
 */
export const Svg = (props: SvgProps) => createStyled('svg', props as object);
export const Circle = 'circle';
export const Ellipse = 'ellipse';
export const G = 'g';
export const Path = 'path';
export const Rect = 'rect';
