import {
  KLNavigationBar,
  type KLNavigationBarProps,
} from '@/components/navigationBar/KLNavigationBar';
import { appConstants } from '@/core/constants';
import { getCurrentSctPersonSelector } from '@/core/state/selectors';
import { stateStore, useAppSelector } from '@/core/state/store';
import type { AppState } from '@/core/state/types';
import { navigator } from '@/navigation/navigator';

/** The current person on the left, the messages on the right. */
export const getHomeBar = (state: AppState = stateStore.getState()): KLNavigationBarProps => {
  const { basic } = getCurrentSctPersonSelector(state);
  return {
    left: { type: 'avatarTextSwitch', params: { avatarUrl: basic?.avatar, name: basic?.name } },
    right: state.user.isGuest
      ? 'placeholder'
      : {
          type: 'iconBtn',
          params: {
            icon: 'ic_26_notifications',
            size: 26,
            hasRedDot: state.messageCount > 0,
            handlePress: () => navigator.push('usercenter/message'),
          },
        },
    extraHeight: appConstants.extraHeight,
    hasBottomBorder: false,
  };
};

/** Lets the page show through as long as that is at its top. */
export const HomeBar = ({ isBlur }: { isBlur: boolean }) => {
  // These are what the bar tells of.
  useAppSelector(getCurrentSctPersonSelector);
  useAppSelector(({ user }) => user.isGuest);
  useAppSelector(({ messageCount }) => messageCount > 0);
  return <KLNavigationBar {...getHomeBar()} isBlur={isBlur} isTransparent={!isBlur} />;
};
