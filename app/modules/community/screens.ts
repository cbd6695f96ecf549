import { lazyComponent as screen } from '@/components/lazyComponent';
import type { ScreenTable } from '@/navigation/routes';

export const communityScreens = {
  'community/home': screen(() => import('./home/CommunityList'), 'CommunityList'),
  'community/search': screen(() => import('./search/CommunitySearch'), 'CommunitySearch'),
  'community/message-detail': screen(() => import('./topic/CommunityDetail'), 'CommunityDetail'),
  'community/reply-detail': screen(() => import('./reply/ReplyDetail'), 'ReplyDetail'),
  'community/comment': screen(() => import('./write/CommunityComment'), 'CommunityComment'),
  'community/save-reply': screen(() => import('./write/SaveReply'), 'SaveReply'),
  'community/ask': screen(() => import('./write/CommunityAsk'), 'CommunityAsk'),
  'community/select-module': screen(() => import('./write/SelectAskModule'), 'SelectAskModule'),
  'community/family/list': screen(
    () => import('./write/CommunityFamilyList'),
    'CommunityFamilyList',
  ),
  'community/personal/home': screen(() => import('./member/PersonalHomePage'), 'PersonalHomePage'),
  'community/dynamic': screen(() => import('./member/Dynamic'), 'Dynamic'),
} satisfies ScreenTable;
