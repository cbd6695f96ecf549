import type { ComponentType } from 'react';
import type { ScrollViewProps } from 'react-native';

const scrollers: {
  default: ComponentType<ScrollViewProps>;
} = require('react-native-web/dist/exports/ScrollView');

/** Phones report each move. The browser's framework reports the first and the last by itself. */
export const patchScrollView = () => {
  const Plain = scrollers.default;
  scrollers.default = (props) => <Plain scrollEventThrottle={16} {...props} />;
};
