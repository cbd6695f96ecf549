import type { ComponentType } from 'react';
import { Avatars } from './Avatars';
import { Bars } from './Bars';
import { BottomButtons } from './BottomButtons';
import { Buttons } from './Buttons';
import { Cards } from './Cards';
import { Carousels } from './Carousels';
import { Colors } from './Colors';
import { ErrorPages } from './ErrorPages';
import { Glyphs } from './Glyphs';
import { Headers } from './Headers';
import { ImagePicking } from './ImagePicking';
import { Overlays } from './Overlays';
import { PersonSwitcher } from './PersonSwitcher';
import { Pictures } from './Pictures';
import { Sharing } from './Sharing';
import { TextStyles } from './TextStyles';
import { Wheels } from './Wheels';

/** One file a section: write a component that shows your widgets and add it here. */
export const sections: { title: string; Content: ComponentType }[] = [
  { title: '图标', Content: Glyphs },
  { title: '彩色图标', Content: Pictures },
  { title: '颜色', Content: Colors },
  { title: '文字', Content: TextStyles },
  { title: '卡片', Content: Cards },
  { title: '头像', Content: Avatars },
  { title: '按钮', Content: Buttons },
  { title: '底部按钮', Content: BottomButtons },
  { title: '浮层', Content: Overlays },
  { title: '滚轮', Content: Wheels },
  { title: '翻页', Content: Carousels },
  { title: '导航栏', Content: Bars },
  { title: '页头', Content: Headers },
  { title: '检测人', Content: PersonSwitcher },
  { title: '图片与权限', Content: ImagePicking },
  { title: '分享', Content: Sharing },
  { title: '错误页', Content: ErrorPages },
];
