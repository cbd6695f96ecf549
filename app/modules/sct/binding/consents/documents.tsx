import { type ComponentProps, useState } from 'react';
import { alertService } from '@/core/overlays/alertService';
import { stateStore } from '@/core/state/store';
import { sctStore } from '@/core/stores/SctStore';
import { toQueryString } from '@/core/utils';
import { ConsentPage } from '@/modules/webview/ConsentPage';
import { navigator } from '@/navigation/navigator';
import { giveConsent } from '../confirm/bindSample';
import { handleBindPersonNext } from '../handleBindPersonNext';
import { findStep, isStep } from '../steps';
import { goOnAfterChecks } from './goOnAfterChecks';

interface DocumentProps
  extends Omit<ComponentProps<typeof ConsentPage>, 'path' | 'agree' | 'refuse'> {
  position?: unknown;
}

const askAboutInstructions = () =>
  alertService.alert('', '为了保证检测结果质量，需要你在使用前对相关注意事项知情同意', [
    { text: '退出绑定', onPress: () => navigator.pop() },
    { text: '返回查看' },
  ]);

/** What to know before the sample is taken. */
export const UseStatement = (props: DocumentProps) => {
  const [query] = useState(() => {
    const { configs } = stateStore.getState().user.checkProgressInfo;
    const key = findStep(configs, 'instructions')?.configKey ?? '';
    return toQueryString({ key, hideBtn: true, from: 'detection-status' });
  });
  return (
    <ConsentPage
      {...props}
      title="使用须知"
      path={`/user/persons/bind/instructions?${query}`}
      isGated
      agree={{ text: '知情同意', onPress: () => goOnAfterChecks('instructions') }}
      refuse={{ text: '不同意', onPress: askAboutInstructions }}
    />
  );
};

const settleResearch = (agree: boolean) => () => {
  giveConsent('researchAgree', agree);
  return goOnAfterChecks('researchAgree');
};

/** Whether research may use the results. */
export const OnlineSearchAuthorize = (props: DocumentProps) => (
  <ConsentPage
    {...props}
    title="研究知情同意书"
    path="/protocol/online-search?hideBtn=true"
    hideBtn={!isStep(props.position)}
    isGated
    agree={{ text: '同意授权', onPress: settleResearch(true) }}
    refuse={{ text: '不同意', onPress: settleResearch(false) }}
  />
);

const answerStorage = (authorize: 0 | 1) => () => {
  sctStore.setBindingSctData({ authorize });
  return handleBindPersonNext({ currentField: 'authorize' });
};

const askAboutStorage = () =>
  alertService.alert(
    '',
    '由于实验方式的不同或结果需复核，后续的项目可能需要使用样本，若不同意保存样本，则无法免费更新这类项目。',
    [{ text: '仍不同意', onPress: () => void answerStorage(0)() }, { text: '再看看' }],
  );

/** Whether what is left of the sample may be kept. */
export const Authorize = (props: DocumentProps) => (
  <ConsentPage
    {...props}
    title="样本管理授权书"
    path="/protocol/saliva?hideBtn=true"
    hideBtn={!isStep(props.position)}
    agree={{ text: '同意授权', onPress: answerStorage(1) }}
    refuse={{ text: '不同意', onPress: askAboutStorage }}
  />
);
