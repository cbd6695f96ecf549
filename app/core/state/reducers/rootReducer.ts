import { combineReducers } from 'redux';
import { isSameChoice } from '../accountSelectors';
import { createInitialState } from '../initialState';
import type { AppAction, AppState } from '../types';
import { communityReducer } from './communityReducer';
import { compareItemReducer } from './compareItemReducer';
import { compareReducer } from './compareReducer';
import { couponReducer } from './couponReducer';
import { grayPublishReducer } from './grayPublishReducer';
import { healthRecodeReducer } from './healthRecodeReducer';
import { messageReducer } from './messageReducer';
import { reportDetailReducer } from './reportDetailReducer';
import { reportReducer } from './reportReducer';
import { requestTypeReducer } from './requestTypeReducer';
import { scanInfoReducer } from './scanInfoReducer';
import { userReducer } from './userReducer';

/** Records of the current person and barcode. They start anew whenever another is chosen. */
const personSlices = {
  report: reportReducer,
  healthRecord: healthRecodeReducer,
};

/** The account's own records, and those that are filed under their barcode or member. */
const lastingSlices = {
  user: userReducer,
  familyTree: compareReducer,
  coupon: couponReducer,
  scanInfo: scanInfoReducer,
  compareItem: compareItemReducer,
  community: communityReducer,
  reportDetail: reportDetailReducer,
  requestType: requestTypeReducer,
  messageCount: messageReducer,
  grayPublish: grayPublishReducer,
};

const slices = combineReducers({ ...lastingSlices, ...personSlices });

const withoutPerson = (state: AppState): AppState => {
  const initial = createInitialState();
  const names = Object.keys(personSlices) as (keyof typeof personSlices)[];
  return { ...state, ...Object.fromEntries(names.map((name) => [name, initial[name]])) };
};

export const rootReducer = (state: AppState | undefined, action: AppAction): AppState => {
  if (action.type === 'CLEAR_STORE') return slices(undefined, action);
  const next = slices(state, action);
  return state && !isSameChoice(state.user, next.user) ? withoutPerson(next) : next;
};
