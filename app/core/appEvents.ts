import { DeviceEventEmitter } from 'react-native';

type Listener = (...args: any[]) => void;

/** Names of the app-wide events. */
export const eventType = {
  CLEAR_STORE: 'CLEAR_STORE',
  networkIsBack: 'networkIsBack',
  /** Screens may show outdated content, for instance after a change without an answer: they reload. */
  contentOutdated: 'contentOutdated',
  appStateActive: 'appStateActive',
  spinnerTouched: 'spinnerTouched',
  refreshFeedHome: 'refreshFeedHome',
  refreshProductHome: 'refreshProductHome',
  reportHomeNeedUpdate: 'reportHomeNeedUpdate',
  UpdateTopicList: 'UpdateTopicList',
  closeApplyPrivilegeEntry: 'closeApplyPrivilegeEntry',
  relativeOpened: 'relativeOpened',
  letterSent: 'letterSent',
  updateLoginPhoneNumber: 'updateLoginPhoneNumber',
  refreshResearchData: 'refreshResearchData',
  refreshQuestionnaireData: 'refreshQuestionnaireData',
  refreshHealthRecordCount: 'refreshHealthRecordCount',
  refreshHealthRecordList: 'refreshHealthRecordList',
  refreshHealthRecordAllergenList: 'refreshHealthRecordAllergenList',
  manualAddSymptom: 'manualAddSymptom',
} as const;

class AppEvents {
  private listeners = new Map<string, Listener[]>();

  on(name: string, listener: Listener) {
    this.listeners.set(name, [...(this.listeners.get(name) ?? []), listener]);
    return { remove: () => this.removeListener(name, listener) };
  }

  removeListener(name: string, listener: Listener) {
    this.listeners.set(
      name,
      (this.listeners.get(name) ?? []).filter((other) => other !== listener),
    );
  }

  removeAllListeners(name?: string) {
    if (name === undefined) this.listeners.clear();
    else this.listeners.delete(name);
  }

  /** Every listener has run when this returns. */
  emit(name: string, ...args: unknown[]) {
    for (const listener of this.listeners.get(name) ?? []) listener(...args);
  }
}

/** The emitter by which subsystems talk without importing one another. */
export const appEvents = new AppEvents();

/**
 * The screen framework's own event channel: "hotUpdateProgressStateChange", "KLPageEventEmitter",
 * "receiveGeneOriginPushMessage", "agreementDidChange" and the captcha events travel here.
 */
export const deviceEvents = DeviceEventEmitter;
