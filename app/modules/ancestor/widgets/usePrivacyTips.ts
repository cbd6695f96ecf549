import { useEffect, useState } from 'react';
import { fetchSingleDescription } from '@/core/api/content';
import { getUserHandleLog, submitUserHandleLog } from '@/core/api/logs';
import { appConstants } from '@/core/constants';
import { stateStore } from '@/core/state/store';

const { geneRelationPrivacyTips, geneOriginPrivacyTips } = appConstants.descriptionKey;

const notices = {
  relatives: { mark: 'click-gene-relation-privacy-tips', textKey: geneRelationPrivacyTips },
  clansmen: { mark: 'click-gene-origin-privacy-tips', textKey: geneOriginPrivacyTips },
};

/** The text comes once it is known that the user hasn't put it away, so that nothing jumps. */
export const usePrivacyTips = (service: keyof typeof notices) => {
  const { mark, textKey } = notices[service];
  const [tipsContent, setTipsContent] = useState('');
  const { userId } = stateStore.getState().user;

  useEffect(() => {
    const load = async () => {
      const [log, text] = await Promise.all([
        getUserHandleLog(userId, mark).catch(() => undefined),
        fetchSingleDescription<string>(textKey),
      ]);
      if (!log?.data) setTipsContent(text.data?.content || '');
    };
    load().catch(() => {});
  }, [userId, mark, textKey]);

  const handleClose = () => {
    submitUserHandleLog(userId, mark).then(
      () => setTipsContent(''),
      () => {},
    );
  };
  return { showTips: !!tipsContent, tipsContent, handleClose };
};
