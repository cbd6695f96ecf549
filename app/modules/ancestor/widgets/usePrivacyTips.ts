import { useEffect, useState } from 'react';
import { fetchSingleDescription } from '@/core/api/content';
import { getUserHandleLog, submitUserHandleLog } from '@/core/api/logs';
import { appConstants } from '@/core/constants';
import { stateStore } from '@/core/state/store';
import { sleep } from '@/core/utils';

const { geneRelationPrivacyTips, geneOriginPrivacyTips } = appConstants.descriptionKey;

const notices = {
  relatives: { mark: 'click-gene-relation-privacy-tips', textKey: geneRelationPrivacyTips },
  clansmen: { mark: 'click-gene-origin-privacy-tips', textKey: geneOriginPrivacyTips },
};

/** How long a list waits for what stands above it. */
const PATIENCE = 1000;

/**
 * The text comes once it is known that the user hasn't put it away. Nothing jumps: a page shows when
 * `isAwaited` is over, and a text that comes later waits for the next visit.
 */
export const usePrivacyTips = (service: keyof typeof notices) => {
  const { mark, textKey } = notices[service];
  const [tipsContent, setTipsContent] = useState<string>();
  const { userId } = stateStore.getState().user;

  useEffect(() => {
    const load = async () => {
      const [log, text] = await Promise.all([
        getUserHandleLog(userId, mark).catch(() => undefined),
        fetchSingleDescription<string>(textKey),
      ]);
      return log?.data ? '' : text.data?.content || '';
    };
    const nothing = () => '';
    void Promise.race([load().catch(nothing), sleep(PATIENCE).then(nothing)]).then(setTipsContent);
  }, [userId, mark, textKey]);

  const handleClose = () => {
    submitUserHandleLog(userId, mark).then(
      () => setTipsContent(''),
      () => {},
    );
  };
  return {
    isAwaited: tipsContent === undefined,
    tips: { showTips: !!tipsContent, tipsContent: tipsContent ?? '', handleClose },
  };
};
