import { StyleSheet } from 'react-native';

const createNow = StyleSheet.create;

/**
 * Adds a style's rules to the page when it is first asked for: a screen draws with a part of the
 * styles that stand in its files.
 */
const createWhenUsed = (styles: Record<string, object>) => {
  for (const [name, style] of Object.entries(styles)) {
    let made: object | undefined;
    Object.defineProperty(styles, name, {
      get: () => {
        made ??= createNow({ [name]: style })[name];
        return made;
      },
    });
  }
  return styles;
};

export const createStylesWhenUsed = () => {
  Object.assign(StyleSheet, { create: createWhenUsed });
};
