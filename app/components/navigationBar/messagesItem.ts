import { navigator } from '@/navigation/navigator';
import type { NavBarRecord, NavBarSlot } from './NavBarItem';

/** The way to the user's messages, marked while some are unread. */
export const getMessagesButton = (unreadCount: number): NavBarRecord => ({
  type: 'iconBtn',
  params: {
    icon: 'ic_26_notifications',
    size: 26,
    hasRedDot: unreadCount > 0,
    handlePress: () => navigator.push('usercenter/message'),
  },
});

/** Guests have no messages. */
export const getMessagesItem = (isGuest: boolean, unreadCount: number): NavBarSlot =>
  isGuest ? 'placeholder' : getMessagesButton(unreadCount);
