import { appConstants } from '@/core/constants';
import { numberParam } from '@/core/routeParams';
import { stateStore } from '@/core/state/store';
import { getSexBesidePartner } from '../bindingData';
import { findStep } from '../steps';

const { gender } = appConstants;

/** Why the product can't be used by this sex; nothing when it can, or when it isn't known. */
export const getSexRefusal = (sex?: number | null) => {
  if (sex !== 0 && sex !== 1) return undefined;
  const { configs, suit, productName = '' } = stateStore.getState().user.checkProgressInfo;
  const { condition, alert } = findStep(configs, 'sex')?.limit ?? {};
  // An empty text means that both sexes are allowed.
  if ((numberParam(condition) ?? sex) !== sex) {
    return suit || !alert ? `${productName}检测服务仅${gender[sex === 1 ? 0 : 1]}性可用` : alert;
  }
  const fitting = getSexBesidePartner();
  if (fitting === undefined || fitting === sex) return undefined;
  return '检测人的性别与你确认的伴侣相同，请重新选择检测人';
};
