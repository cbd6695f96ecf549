import { lazyComponent as screen } from '@/components/lazyComponent';
import type { ScreenTable } from '@/navigation/routes';

export const communityScreens: ScreenTable = {
  'community/home': screen(() => import('./home/CommunityList'), 'CommunityList'),
  'community/search': screen(() => import('./search/CommunitySearch'), 'CommunitySearch'),
  'community/message-detail': screen(() => import('./topic/CommunityDetail'), 'CommunityDetail'),
  'community/reply-detail': screen(() => import('./reply/ReplyDetail'), 'ReplyDetail'),
};
