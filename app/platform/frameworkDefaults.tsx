import type { ComponentType } from 'react';
import * as ReactNative from 'react-native';

/** Makes the framework hand out a component with other defaults. Runs before any screen loads. */
const setDefaults = (name: 'Text' | 'ScrollView', defaults: object) => {
  const Original = ReactNative[name] as ComponentType<object>;
  const WithDefaults = (props: object) => <Original {...defaults} {...props} />;
  Object.defineProperty(ReactNative, name, {
    configurable: true,
    enumerable: true,
    value: Object.assign(WithDefaults, Original, { displayName: name }),
  });
};

export const setFrameworkDefaults = () => {
  // Texts follow the system's font size, but not so far that a screen falls apart.
  setDefaults('Text', { maxFontSizeMultiplier: 1.3 });
  // Keeps the indicator from jumping to the left edge.
  setDefaults('ScrollView', { scrollIndicatorInsets: { right: 1 } });
};
