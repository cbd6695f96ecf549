import { type ComponentType, useState } from 'react';
import {
  AppState,
  type ImageProps,
  PixelRatio,
  Platform,
  type ScrollViewProps,
  StyleSheet,
  type TextInputProps,
  type TextProps,
} from 'react-native';
import { toEncryptedAddress } from './encryptedAddress';
import { MAX_FONT_SCALE } from './fontScale';

// The framework's own export record, not the copy that `import *` makes: what every file reads
// from when it draws a component.
const framework: typeof import('react-native') = require('react-native');
const {
  Image: PlainImage,
  ImageBackground: PlainImageBackground,
  ScrollView: PlainScrollView,
  Text: PlainText,
  TextInput: PlainTextInput,
} = framework;

/**
 * Beyond the largest scale, Android stops enlarging the letters, but not the lines. Without a height of
 * their own these are as high as the letters need.
 */
const limitSize = <Props extends TextProps | TextInputProps>(props: Props): Props => {
  const hasHighLines =
    Platform.OS === 'android' &&
    props.allowFontScaling !== false &&
    PixelRatio.getFontScale() > MAX_FONT_SCALE;
  return {
    maxFontSizeMultiplier: MAX_FONT_SCALE,
    ...props,
    // In one piece: for a height taken out of a list of styles, Android's fields read 0.
    ...(hasHighLines && { style: { ...StyleSheet.flatten(props.style), lineHeight: undefined } }),
  };
};

const Text = (props: TextProps) => <PlainText {...limitSize(props)} />;
const TextInput = (props: TextInputProps) => <PlainTextInput {...limitSize(props)} />;

/** The inset keeps the indicator from jumping to the left edge. */
const ScrollView = (props: ScrollViewProps) => (
  <PlainScrollView scrollIndicatorInsets={{ right: 1 }} {...props} />
);

const encryptSource = (source: ImageProps['source']) =>
  typeof source === 'object' && 'uri' in source && source.uri
    ? { ...source, uri: toEncryptedAddress(source.uri) }
    : source;

const withDefaults = <Props extends Pick<ImageProps, 'source' | 'onError'>>(
  Picture: ComponentType<Props>,
) =>
  function LastingPicture(props: Props) {
    const [returns, setReturns] = useState(0);
    /** A view of iOS never asks again for a picture that has failed: the user's return brings a new one. */
    const onError: ImageProps['onError'] = (event) => {
      props.onError?.(event);
      const subscription = AppState.addEventListener('change', (state) => {
        if (state !== 'active') return;
        subscription.remove();
        setReturns(returns + 1);
      });
    };
    return (
      <Picture
        key={returns}
        {...props}
        {...(Platform.OS === 'ios' && { onError })}
        source={encryptSource(props.source)}
      />
    );
  };

const getSize: typeof PlainImage.getSize = (address: string, ...callbacks: []) =>
  PlainImage.getSize(toEncryptedAddress(address), ...callbacks);
const prefetch = (address: string) => PlainImage.prefetch(toEncryptedAddress(address));

/** Makes the framework hand out components with other defaults. Runs before any screen draws. */
export const setFrameworkDefaults = () => {
  const defaults = {
    Image: Object.assign(withDefaults(PlainImage), PlainImage, { getSize, prefetch }),
    ImageBackground: withDefaults(PlainImageBackground),
    Text: Object.assign(Text, PlainText),
    TextInput: Object.assign(TextInput, PlainTextInput),
    ScrollView: Object.assign(ScrollView, PlainScrollView),
  };
  for (const [name, value] of Object.entries(defaults)) {
    Object.defineProperty(framework, name, { configurable: true, enumerable: true, value });
  }
};
