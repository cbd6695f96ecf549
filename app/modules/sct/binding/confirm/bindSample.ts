import {
  changeCurrentPerson,
  fetchDetectionPersonList,
  fetchSctDetail,
  reportIncomplete,
  resetReport,
} from '@/core/api/personActions';
import { bindPerson } from '@/core/api/samples';
import type { RouteRecord } from '@/core/klapp';
import { alertService } from '@/core/overlays/alertService';
import { modalLoading } from '@/core/overlays/modalLoading';
import { toastService } from '@/core/overlays/toastService';
import { isCollectDateRequired, isHealthRedirect } from '@/core/products/profiles';
import { toApiError } from '@/core/requests/apiError';
import { resultCodes } from '@/core/resultCodes';
import type { BindingSctData, BindSctBody } from '@/core/sampleTypes';
import { stateStore } from '@/core/state/store';
import { sctStore } from '@/core/stores/SctStore';
import type { ApiError, DetectionPerson } from '@/core/types';
import { navigator } from '@/navigation/navigator';
import { findGuideEntry, type QuestionnaireGuideEntry } from './questionnaireGuide';

const { dispatch } = stateStore;

export const getBindSctBody = ({
  personId: _personId,
  collected: _collected,
  refBarcode: _refBarcode,
  ...body
}: BindingSctData): BindSctBody => body;

/** Barcodes whose binding was sent without an answer: the service may have bound them. */
const unanswered = new Set<string>();

const isChosen = ({ id, basic }: DetectionPerson, { personId, name }: BindingSctData) =>
  personId ? id === personId : basic?.name === name;

/** Resolves with the person to whom the kit is bound now. */
const sendBinding = async (binding: BindingSctData): Promise<Partial<DetectionPerson>> => {
  const { barcode } = binding;
  try {
    const { data } = await bindPerson(binding.personId, getBindSctBody(binding));
    return data ?? {};
  } catch (failure) {
    const error = toApiError(failure);
    const { CLIENT_UNKNOWN_ERROR, ECONNABORTED, SCT_BOUND } = resultCodes;
    if (error.errorCode === CLIENT_UNKNOWN_ERROR || error.errorCode === ECONNABORTED) {
      unanswered.add(barcode);
    }
    if (error.errorCode === SCT_BOUND && unanswered.has(barcode)) {
      const reply = await dispatch(fetchSctDetail({ barcode }))?.catch(() => undefined);
      if (reply && isChosen(reply.data, binding)) return reply.data;
    }
    throw error;
  }
};

const tellFailure = ({ errorCode, errorMsg }: ApiError, bindAgain: () => void) => {
  const { SCT_NON_EXIST, SCT_BOUND, PAIR_UNCONFIRMED, PAIR_SEX_CONFLICTED } = resultCodes;
  if (errorCode === SCT_NON_EXIST) {
    toastService.show({ type: 'error', message: '检测人不存在' });
  } else if (errorCode === PAIR_UNCONFIRMED || errorCode === PAIR_SEX_CONFLICTED) {
    navigator.push('sct/bind/couple-check', { finalCheck: true, finalCheckCallback: bindAgain });
  } else {
    const message =
      errorCode === SCT_BOUND
        ? '该检测服务已被绑定，不能重复绑定。'
        : errorMsg || '服务器开小差，请稍后重试';
    alertService.alert('绑定失败', message, [{ text: '确定' }]);
  }
};

const successTips = (needsCollectDate: boolean, { useOldSample, collectDate }: BindingSctData) => {
  const toKnow = [{ text: '知道了' }];
  if (useOldSample) {
    alertService.alert(
      '绑定成功，实验室将会尽快找到您的样本。您无需再使用采集器采集样本，采集器您可自行处理，无需再回寄。',
      '',
      toKnow,
    );
  } else if (needsCollectDate && !collectDate) {
    alertService.alert('你已绑定成功，请尽快完成样本采集，并提交你的样本采集日期。', '', toKnow);
  } else toastService.show({ type: 'success', message: '绑定成功' });
};

/** Everybody who reads the person next must find the new kit; no failure here undoes the binding. */
const showPerson = async (person: Partial<DetectionPerson>) => {
  const { id, detections } = person;
  if (!id || !detections?.length) {
    reportIncomplete({
      type: id ? '绑定检测人时detections为空' : '绑定检测人时personId为空',
      isDetections: !detections?.length,
      userId: stateStore.getState().user.userId,
      data: person,
    });
  }
  if (id) dispatch(changeCurrentPerson({ personId: id, person }));
  await dispatch(fetchDetectionPersonList({ initial: true })).catch(() => {});
  dispatch(resetReport());
};

const openProgress = (binding: BindingSctData, guideEntries: QuestionnaireGuideEntry[]) => {
  const { productId, productType } = stateStore.getState().user.checkProgressInfo;
  const detection = { product: { id: productId, type: productType } };
  successTips(isCollectDateRequired(detection), binding);

  const { barcode } = binding;
  const progress: RouteRecord[] = [
    { routeName: isHealthRedirect(detection) ? 'report/home' : 'feed/home' },
    { routeName: 'sct/detail/sct-status', params: { barcode } },
  ];
  const finalCallback = () => navigator.resetRouteStack(progress);
  const questionnaireInfo = !binding.useOldSample && findGuideEntry(guideEntries, productId);
  if (questionnaireInfo) {
    const params = { barcode, questionnaireInfo, finalCallback };
    navigator.resetRouteStack([...progress, { routeName: 'sct/questionnaire-guide', params }]);
  } else finalCallback();
};

let isBinding = false;

/**
 * Binds the kit to the person as the steps have settled it, and leads to the sample's progress. The
 * entries are read late: they may still be on their way.
 */
export const bindSample = async (getGuideEntries: () => QuestionnaireGuideEntry[]) => {
  if (isBinding) return;
  isBinding = true;
  modalLoading.show('请稍后...');
  const binding = sctStore.bindingSctData;
  const result = await sendBinding(binding).then(
    (person) => ({ person }),
    (failure) => ({ error: toApiError(failure) }),
  );
  if ('person' in result) await showPerson(result.person).catch(() => {});
  isBinding = false;
  modalLoading.hide();
  if ('person' in result) {
    openProgress(binding, getGuideEntries());
    sctStore.resetBindingSctData();
  } else tellFailure(result.error, () => void bindSample(getGuideEntries));
};
