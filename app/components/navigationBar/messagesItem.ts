import { navigator } from '@/navigation/navigator';
import type { NavBarSlot } from './NavBarItem';

/** The way to the user's messages, marked while some are unread. Guests have none. */
export const getMessagesItem = (isGuest: boolean, unreadCount: number): NavBarSlot =>
  isGuest
    ? 'placeholder'
    : {
        type: 'iconBtn',
        params: {
          icon: 'ic_26_notifications',
          size: 26,
          hasRedDot: unreadCount > 0,
          handlePress: () => navigator.push('usercenter/message'),
        },
      };
