import { useEffect, useState } from 'react';
import { KLAutoHeightWebView } from '@/components/KLAutoHeightWebView';
import { postProperNounsExplanation } from '@/core/api/common';
import { isHTML } from '@/core/utils';
import { ExplainSheet } from '@/modules/ancestor/ExplainSheet';
import { navigator } from '@/navigation/navigator';
import { type SctStatusEntry, type StatusTip, StatusTipType } from './statusRecord';

interface Explanation {
  key: string;
  name: string;
  content: string;
}

const paragraphs = 'p { margin: 0 0 12px; font-size: 14px; line-height: 24px; color: #424244; }';

/** Opens what the links under a status promise. Explanations are fetched before they are asked for. */
export const useStatusTips = (entries: SctStatusEntry[]) => {
  const [explainTips, setExplainTips] = useState<Explanation[]>([]);
  const keys = entries
    .flatMap(({ currentStatus }) => currentStatus?.tip ?? [])
    .flatMap(({ type, key }) => (type === StatusTipType.text && key ? key : []))
    .join();

  useEffect(() => {
    if (!keys) return;
    postProperNounsExplanation(keys.split(',')).then(
      ({ data }) => setExplainTips(data?.list ?? []),
      () => {},
    );
  }, [keys]);

  return ({ type, key }: StatusTip) => {
    if (type === StatusTipType.hpVideo || type === StatusTipType.hpVVideo) {
      navigator.push('sct/bind/example', { isSctProgress: true, configKey: key });
      return;
    }
    const found = type === StatusTipType.text && explainTips.find((one) => one.key === key);
    if (!found) return;
    const { name: title, content } = found;
    ExplainSheet.show({
      title,
      round: true,
      content: isHTML(content) ? (
        <KLAutoHeightWebView source={{ html: content }} inlineStyle={paragraphs} />
      ) : (
        content
      ),
    });
  };
};
