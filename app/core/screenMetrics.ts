import { Dimensions, PixelRatio } from 'react-native';
import { device } from '@/platform/device';

const { width, height } = Dimensions.get('window');

/** Read once: the app runs in portrait only. */
export const screenMetrics = {
  window: {
    width,
    height,
    /** The window height of a notched Android phone leaves out the status bar. */
    heightFix:
      device.os === 'android' && device.hasNotch ? height + device.statusBarHeight : height,
  },
  /** The layout width of one physical pixel. */
  onePt: 1 / PixelRatio.get(),
};
