import { Platform, type TextStyle, type ViewStyle } from 'react-native';
import { appConstants } from '@/core/constants';
import { screenMetrics } from '@/core/screenMetrics';

// Most names say a hue, not a role. WHITE is a light grey, BLACK a dark one: pure white is '#fff'.
export const LIGHT_BLUE = '#53C2EC';
export const CORNFLOWER_BLUE = '#4081D4';
export const DARK_GRAY_BLUE = '#394A5F';
export const DEEP_LILAC = '#8378C7';
export const LIGHT_OLIVE_GREEN = '#92C857';
export const ORANGEY_YELLOW = '#FEAE1A';
export const ORANGISH = '#FC7736';
export const CORAL = '#F55351';
export const BLACK = '#333333';
export const BROWNISH_GREY = '#606062';
export const WARM_GREY = '#999999';
export const GREYISH = '#B2B2B2';
export const PINKISH_GREY = '#CCCCCC';
export const WHITE = '#E2E2E2';
export const PALE_GREY = '#F1F7F9';
export const BACKGROUND_COLOR = '#EFEFEF';
export const TRANSPARENT = 'transparent';
export const RED = '#ff3b30';
export const NAVBAR_BG_COLOR = '#fafafa';
export const FONT_BLACK = '#28282a';
export const FONT_LIGHT_BLACK = '#747476';
export const FONT_GRAY = '#909095';
export const BLUE = '#1a7ffe';
export const BORDER_COLOR = '#06082833';
export const LINE = '#e1e1e5';
export const BORDER_LINE = '#d8d8d9';

/** Colours of controls: what can be pressed, symbols, the small arrow at the end of a row. */
export const ACTION_BLUE = '#007aff';
export const ICON_GREY = '#424244';

/** Red for texts: small ones in RED are hard to read. */
export const FONT_RED = '#d92d20';
export const ARROW_GREY = '#c1c1c9';

/**
 * Faces to spread into a text style. Only iOS finds the weights of its Chinese face by family name;
 * elsewhere an unknown family would silently lose the weight.
 */
export const fonts = Platform.select<
  Record<'regular' | 'medium' | 'semibold' | 'latin', TextStyle>
>({
  ios: {
    regular: { fontFamily: 'PingFangSC-Regular' },
    medium: { fontFamily: 'PingFangSC-Medium' },
    semibold: { fontFamily: 'PingFangSC-Semibold' },
    latin: { fontFamily: 'AvenirNextCondensed-Medium' },
  },
  web: {
    regular: { fontWeight: '400' },
    medium: { fontWeight: '500' },
    semibold: { fontWeight: '600' },
    latin: { fontFamily: '"Roboto Condensed", "Arial Narrow", sans-serif', fontWeight: '500' },
  },
  default: {
    regular: { fontWeight: '400' },
    medium: { fontWeight: '500' },
    semibold: { fontWeight: '600' },
    latin: { fontFamily: 'sans-serif-condensed', fontWeight: '500' },
  },
});

export const spacing = { xs: 4, sm: 8, md: 12, lg: 16, xl: 24 } as const;

export const textStyles = {
  bottomBorder: { borderBottomColor: '#e2e2e2', borderBottomWidth: screenMetrics.onePt },
  container: { backgroundColor: BACKGROUND_COLOR, flex: 1 },
  statusbarMt: { marginTop: appConstants.statusBarHeight },
  touchBarPb: { paddingBottom: appConstants.touchBarHeight },
  view_header: { ...fonts.semibold, fontSize: 18, color: '#fff' },
  view_enHeader: { ...fonts.latin, fontSize: 18, color: '#fff' },
  classify_title: { ...fonts.semibold, fontSize: 16, color: BLACK },
  classify_detail: { ...fonts.regular, fontSize: 12, color: BROWNISH_GREY },
  list_header: { ...fonts.semibold, fontSize: 14, color: '#999999' },
  list_title: { ...fonts.semibold, fontSize: 14, color: '#333333' },
  module_header: { ...fonts.regular, fontSize: 14, color: '#333333', lineHeight: 24 },
  module_details: { ...fonts.regular, fontSize: 14, color: '#666666' },
} satisfies Record<string, ViewStyle & TextStyle>;
