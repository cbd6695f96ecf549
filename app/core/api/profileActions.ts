import { inSession } from '@/core/requests/inSession';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import {
  FETCH_BALANCE,
  FETCH_USER_INFO,
  FETCH_USER_ORDER_STATUS,
  SAVE_USER_INFO,
  UPDATE_USER_NAME_AVATAR_STATUS,
} from '@/core/state/actionTypes';
import type { AppThunk, UserState } from '@/core/state/types';
import { getUserInfo } from './profile';

export const saveUserInfo = (userInfo: Partial<UserState>) => ({ type: SAVE_USER_INFO, userInfo });

export const updateUserNameAndAvatarStatus = (status: any) => ({
  type: UPDATE_USER_NAME_AVATAR_STATUS,
  status,
});

export const fetchUserInfo = (): AppThunk<Promise<void>> => async (dispatch) => {
  const reply = await inSession(getUserInfo);
  if (reply) dispatch({ type: FETCH_USER_INFO, info: reply.data });
};

export const fetchUserOrderStatus = (): AppThunk<Promise<void>> => async (dispatch) => {
  const reply = await inSession(() => mainHttpClient.get('/v1/order/check/users'));
  if (reply) dispatch({ type: FETCH_USER_ORDER_STATUS, statusCode: reply.data.result });
};

export const fetchBalance = (): AppThunk<Promise<void>> => async (dispatch) => {
  const reply = await inSession(() => mainHttpClient.get('/v1/balance/balance_and_limit'));
  if (reply) dispatch({ type: FETCH_BALANCE, number: Number(reply.data.currentBalanceAmount) });
};
