/** App-wide events that pages raise or that change what pages show. */
export const appEventNames = {
  FEED_FAMILY_STATE_CHANGED: 'FEED_FAMILY_STATE_CHANGED',
  UPDATE_TOKEN_WEB: 'UPDATE_TOKEN_WEB',
  UPDATE_TOPIC_LIST: 'UPDATE_TOPIC_LIST',
  APP_STATE_ACTIVE: 'appStateActive',
  UPDATE_LOGIN_PHONE_NUMBER: 'updateLoginPhoneNumber',
  REFRESH_PRODUCT_HOME: 'refreshProductHome',
  KL_INTERRUPT_BACK: 'KLInterruptBack',
  CHECK_COMMUNITY_LIST_LOAD: 'CHECK_COMMUNITY_LIST_LOAD',
  BOTTOM_REACHED: 'BOTTOM_REACHED',
} as const;
