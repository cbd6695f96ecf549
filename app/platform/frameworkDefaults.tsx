import type { ScrollViewProps, TextProps } from 'react-native';

// The framework's own export record, not the copy that `import *` makes: what every file reads
// from when it draws a component.
const framework: typeof import('react-native') = require('react-native');
const { ScrollView: PlainScrollView, Text: PlainText } = framework;

/** Texts follow the system's font size, but not so far that a screen falls apart. */
const Text = (props: TextProps) => <PlainText maxFontSizeMultiplier={1.3} {...props} />;

/** The inset keeps the indicator from jumping to the left edge. */
const ScrollView = (props: ScrollViewProps) => (
  <PlainScrollView scrollIndicatorInsets={{ right: 1 }} {...props} />
);

/** Makes the framework hand out components with other defaults. Runs before any screen draws. */
export const setFrameworkDefaults = () => {
  const defaults = {
    Text: Object.assign(Text, PlainText),
    ScrollView: Object.assign(ScrollView, PlainScrollView),
  };
  for (const [name, value] of Object.entries(defaults)) {
    Object.defineProperty(framework, name, { configurable: true, enumerable: true, value });
  }
};
