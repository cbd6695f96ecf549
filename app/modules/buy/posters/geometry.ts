import { appConstants } from '@/core/constants';
import { screenMetrics } from '@/core/screenMetrics';

const { secondaryHeaderHeight, touchBarHeight } = appConstants;

/** The height of a poster that leaves room for the buttons under it. */
export const posterHeight =
  screenMetrics.window.height - secondaryHeaderHeight - touchBarHeight - 194;

/** A row of posters, of which one stands in the middle. */
export const pagesOf = (width: number) => ({
  margin: (screenMetrics.window.width - width) / 2,
  step: width + 15,
});
