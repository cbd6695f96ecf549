import { type ComponentType, lazy } from 'react';
import { sections as kit } from '@/components/gallery/sections';

type Section = { title: string; Content: ComponentType };

/**
 * Widgets of the features, after the UI kit's own: write a component that shows yours, beside them
 * or here, and add a line. Loaded lazily, as many of them are heavy:
 *   { title: '地图', Content: lazy(() => import('./Maps')) }   // with a default export
 */
const features: Section[] = [
  { title: '选项', Content: lazy(() => import('@/modules/research/choices/ChoiceSamples')) },
  { title: '列表行', Content: lazy(() => import('@/modules/mine/RowSamples')) },
  { title: '视频和文档', Content: lazy(() => import('@/components/gallery/Media')) },
  { title: '地址', Content: lazy(() => import('@/modules/mine/AddressSamples')) },
  { title: '海报', Content: lazy(() => import('./Posters')) },
  { title: '地图', Content: lazy(() => import('@/modules/ancestor/map/MapSamples')) },
  { title: '说明', Content: lazy(() => import('@/components/gallery/ExplainSamples')) },
  { title: '首页部件', Content: lazy(() => import('@/modules/feed/FeedSamples')) },
];

export const sections: Section[] = [...kit, ...features];
