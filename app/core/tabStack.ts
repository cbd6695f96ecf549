/** One bottom tab. The server may restyle a tab by its `name`. */
export interface TabConfig {
  label: string;
  /** Route key of the tab's first screen. */
  initialRouteName: string;
  /** A glyph name of the icon font or the address of a picture. */
  icon: string;
  selectedIcon: string;
  onPressKey: string;
  /** Under which the tab's badge number is kept. */
  remindKey: string;
  name: string;
}

/** The five tabs in their order, on which navigation relies. */
export const defaultTabStack = [
  {
    label: '首页',
    initialRouteName: 'feed/home',
    icon: 'ic_29_home',
    selectedIcon: 'ic_29_home_solid',
    onPressKey: 'feedTabOnPress',
    remindKey: 'feed',
    name: 'feedStack',
  },
  {
    label: '健康',
    initialRouteName: 'report/home',
    icon: 'ic_29_health',
    selectedIcon: 'ic_29_health_solid',
    onPressKey: 'reportTabOnPress',
    remindKey: 'report',
    name: 'reportStack',
  },
  {
    label: '祖源',
    initialRouteName: 'ancestor/home',
    icon: 'ic_29_leaf',
    selectedIcon: 'ic_29_leaf_solid',
    onPressKey: 'ancestorTabOnPress',
    remindKey: 'ancestor',
    name: 'ancestorStack',
  },
  {
    label: '购买',
    initialRouteName: 'buy/home',
    icon: 'ic_29_store',
    selectedIcon: 'ic_29_store_solid',
    onPressKey: 'buyTabOnPress',
    remindKey: 'buy',
    name: 'buyStack',
  },
  {
    label: '我的',
    initialRouteName: 'usercenter/home',
    icon: 'ic_29_me',
    selectedIcon: 'ic_29_me_solid',
    onPressKey: 'usercenterTabOnPress',
    remindKey: 'userCenter',
    name: 'userCenterStack',
  },
] as const satisfies readonly TabConfig[];
