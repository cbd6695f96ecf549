import PagerView from 'react-native-pager-view';

/** Pages side by side, one filling the view at a time, turned by a swipe. */
export const PageView = PagerView;
export type PageView = PagerView;
