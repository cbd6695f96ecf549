import type { createElement } from 'react';
import type { SvgProps } from 'react-native-svg';

const { unstable_createElement: createStyled }: { unstable_createElement: typeof createElement } =
  require('react-native');

/** For icons, of which a list has one in each row: the library's own can do more and take longer. */
export const Svg = (props: SvgProps) => createStyled('svg', props as object);
export const Path = 'path';
