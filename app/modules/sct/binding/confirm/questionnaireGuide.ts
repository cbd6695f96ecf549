import { fetchSingleDescription } from '@/core/api/content';
import { appConstants } from '@/core/constants';
import { safeJsonParse } from '@/core/utils';

/** A questionnaire that goes well with certain products. */
export interface QuestionnaireGuideEntry {
  /** Ids of the products for which it is offered, unless they are excluded. */
  includes?: string[];
  excludes?: string[];
  questionnaireId?: string;
  tips?: string;
  desc?: string;
}

/** Never rejects: without the list nothing is offered. */
export const fetchGuideEntries = async (): Promise<QuestionnaireGuideEntry[]> => {
  const { bindQuestionnaireGuide } = appConstants.descriptionKey;
  const reply = await fetchSingleDescription<string>(bindQuestionnaireGuide).catch(() => undefined);
  const entries = safeJsonParse(reply?.data?.content);
  return Array.isArray(entries) ? entries : [];
};

export const findGuideEntry = (entries: QuestionnaireGuideEntry[], productId = '') => {
  const entry = entries.find(
    ({ includes, excludes }) => includes?.includes(productId) && !excludes?.includes(productId),
  );
  return entry?.questionnaireId ? entry : undefined;
};
