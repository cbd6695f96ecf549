import { lazyComponent as screen } from '@/components/lazyComponent';
import type { ScreenTable } from '@/navigation/routes';

export const messageScreens = {
  'usercenter/message': screen(() => import('./center/MessageCenter'), 'MessageCenter'),
  'usercenter/message/list': screen(() => import('./MessageList'), 'NotifyMessages'),
  'usercenter/research-project-list': screen(() => import('./MessageList'), 'ResearchMsgList'),
  'usercenter/old-chat-list': screen(() => import('./MessageList'), 'OldChatList'),
  'community/messagelist': screen(() => import('./MessageList'), 'CommunityMessage'),
} satisfies ScreenTable;
