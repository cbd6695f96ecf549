import { postHandleLog } from '@/core/api/logs';
import { fetchMessagesUnreadCount } from '@/core/api/messageActions';
import { appEvents, eventType } from '@/core/appEvents';
import { stateStore } from '@/core/state/store';
import { appStorage } from '@/core/storage';
import { tabbarReminderStore } from '@/core/stores/TabbarReminderStore';
import { navigator } from './navigator';
import { tabStack } from './routes';
import { track, trackTopics } from './tracker';

const [feedTab, , , buyTab] = tabStack;

const ignoreFailure = () => {};

const log = (identify: string, type: string) => {
  postHandleLog({ identify, type }).catch(ignoreFailure);
};

/** What a tab does when pressed, before the app switches to it; by the tab's `onPressKey`. */
export const tabPressHandlers = {
  feedTabOnPress() {
    tabbarReminderStore.setReminder('feed', 0);
    if (navigator.getCurrentRouteId() === feedTab.initialRouteName) {
      appEvents.emit(eventType.refreshFeedHome);
    }
  },

  reportTabOnPress() {
    const { isGuest, currentBarcode } = stateStore.getState().user;
    if (!isGuest && currentBarcode) log(currentBarcode, 'click-report-button');
    track(trackTopics.VIEW_HEALTH_REPORT_PAGE);
  },

  ancestorTabOnPress() {},

  buyTabOnPress() {
    tabbarReminderStore.setReminder('buy', 0);
    if (navigator.getCurrentRouteId() === buyTab.initialRouteName) {
      appEvents.emit(eventType.refreshProductHome);
    }
    const { isGuest, userId } = stateStore.getState().user;
    if (!isGuest) log(userId, 'click-buy-button');
  },

  usercenterTabOnPress() {
    tabbarReminderStore.setReminder('userCenter', 0);
    const { isGuest, userId } = stateStore.getState().user;
    if (!isGuest) {
      stateStore.dispatch(fetchMessagesUnreadCount())?.catch(ignoreFailure);
      log(userId, 'click-app-my-button');
    }
    appStorage.save({ key: 'isBalanceDotNew', data: 0 }).catch(ignoreFailure);
  },
};
