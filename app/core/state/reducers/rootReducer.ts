import { combineReducers } from 'redux';
import type { AppAction, AppState } from '../types';
import { communityReducer } from './communityReducer';
import { compareItemReducer } from './compareItemReducer';
import { compareReducer } from './compareReducer';
import { couponReducer } from './couponReducer';
import { geneOriginReducer } from './geneOriginReducer';
import { geneRelationReducer } from './geneRelationReducer';
import { grayPublishReducer } from './grayPublishReducer';
import { healthRecodeReducer } from './healthRecodeReducer';
import { messageReducer } from './messageReducer';
import { reportDetailReducer } from './reportDetailReducer';
import { reportReducer } from './reportReducer';
import { requestTypeReducer } from './requestTypeReducer';
import { scanInfoReducer } from './scanInfoReducer';
import { userReducer } from './userReducer';

const slices = combineReducers({
  report: reportReducer,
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
  geneRelation: geneRelationReducer,
  healthRecord: healthRecodeReducer,
  geneOrigin: geneOriginReducer,
});

export const rootReducer = (state: AppState | undefined, action: AppAction): AppState =>
  slices(action.type === 'CLEAR_STORE' ? undefined : state, action);
