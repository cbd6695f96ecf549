import type { ComponentType } from 'react';
import { lazyComponent as screen } from '@/components/lazyComponent';
import { ancestorScreens } from '@/modules/ancestor/screens';
import { authScreens } from '@/modules/auth/screens';
import { buyScreens } from '@/modules/buy/screens';
import { communityScreens } from '@/modules/community/screens';
import { courierScreens } from '@/modules/courier/screens';
import { familyScreens } from '@/modules/family/screens';
import { feedScreens } from '@/modules/feed/screens';
import { galleryScreens } from '@/modules/gallery/screens';
import { messageScreens } from '@/modules/message/screens';
import { mineScreens } from '@/modules/mine/screens';
import { reportScreens } from '@/modules/report/screens';
import { researchScreens } from '@/modules/research/screens';
import { sctScreens } from '@/modules/sct/screens';
import { webScreens } from '@/modules/webview/screens';
import type { ScreenTable } from './routes';

/**
 * Route key → screen, out of the areas' own tables. Its code is loaded when it is first shown; a key
 * without an entry shows a placeholder.
 */
const table: ScreenTable = {
  'auth/hot-update': screen(() => import('./startUp/HotUpdate'), 'HotUpdate'),
  'basis/pdf-viewer': screen(() => import('@/components/files/PDFViewer'), 'PDFViewer'),
  'components/video-player': screen(() => import('@/components/files/VideoPlayer'), 'VideoPlayer'),
  'network/setting': screen(() => import('./startUp/NetworkSetting'), 'NetworkSetting'),
  ...ancestorScreens,
  ...authScreens,
  ...buyScreens,
  ...communityScreens,
  ...courierScreens,
  ...familyScreens,
  ...feedScreens,
  ...galleryScreens,
  ...messageScreens,
  ...mineScreens,
  ...reportScreens,
  ...researchScreens,
  ...sctScreens,
  ...webScreens,
};

export const screens: Record<string, ComponentType<any> | undefined> = table;
