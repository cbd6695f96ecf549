import { changeAgreement } from '@/core/api/content';
import { getUserABTest, postUserABTest } from '@/core/api/experiments';
import { postHandleLog, postOpenLog } from '@/core/api/logs';
import { appConstants } from '@/core/constants';
import { takeTurn } from '@/core/overlays/takeTurn';
import { toastService } from '@/core/overlays/toastService';
import { stateStore } from '@/core/state/store';
import type { ApiError } from '@/core/types';
import { device, getDeviceId } from '@/platform/device';
import { areNotificationsAllowed } from '@/platform/notificationPermission';

const ignoreFailure = () => {};

/** Asks for consent when the sample agreement has changed since the user agreed to it. */
export const serviceAgreementAlter = async (): Promise<void> => {
  const inTurn = takeTurn('agreement', 'account');
  try {
    const { data } = await changeAgreement('service_protocol_new');
    if (!data.needAgree) return;
    const { ModalTip } = await import('../ModalTip');
    const consent = { type: data.protocolVersion };
    const handlePress = () => postHandleLog(consent, { isOptional: false }).catch(ignoreFailure);
    inTurn(() => ModalTip.show({ handlePress }));
  } catch (error) {
    const { errorMsg } = error as ApiError;
    if (errorMsg) toastService.show({ type: 'warn', message: errorMsg });
  }
};

export const logOpenNotify = async (): Promise<void> => {
  try {
    const deviceId = await getDeviceId();
    const isOpenNotify = device.os === 'ios' ? await areNotificationsAllowed() : undefined;
    await postOpenLog({ isOpenNotify, deviceId });
  } catch {}
};

/** Never rejects: without an answer the user belongs to the default group. */
export const getABTestGroup = async (sceneType: string): Promise<{ groupCode: string }> => {
  const scene = Object.values(appConstants.abTestInfo).find(({ id }) => id === sceneType);
  const defaultGroup = scene?.defaultGroup ?? 'A';
  try {
    const { data } = await getUserABTest({ sceneType });
    return { groupCode: data.canAccessTest ? data.groupCode : defaultGroup };
  } catch {
    postUserABTest({ sceneType, groupMarkId: stateStore.getState().user.userId }).catch(
      ignoreFailure,
    );
    return { groupCode: defaultGroup };
  }
};

export const isGrayUser = (ruleKey: string): boolean =>
  stateStore.getState().grayPublish[ruleKey]?.match ?? false;
