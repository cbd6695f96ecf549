import { Dimensions, PixelRatio } from 'react-native';
import { device } from '@/platform/device';

const { width, height } = Dimensions.get('window');

/** Read once: the app runs in portrait only. */
export const screenMetrics = {
  window: {
    width,
    height,
    /** Android's window height may leave out the system's bars, behind which the app draws too. */
    heightFix: device.os === 'android' ? Dimensions.get('screen').height : height,
  },
  /** The layout width of one physical pixel. */
  onePt: 1 / PixelRatio.get(),
};
