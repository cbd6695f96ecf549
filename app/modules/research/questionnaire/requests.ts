import { appConstants } from '@/core/constants';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { path } from '@/core/requests/path';
import { type QuestionnaireQuestion, questionnaireStore } from './QuestionnaireStore';

export const getQuestionGroupQuestion = async (barcode: string, groupId: string) =>
  mainHttpClient.get<{ list: QuestionnaireQuestion[]; groupName: string }>(
    path`/v1/questionnaire_ds/questionnaire_groups/${groupId}/questionnaires`,
    { params: { barcode } },
  );

/** Loads the questions of a questionnaire into the store. */
export const fetchCurrentQuestionnaireList = async (
  barcode: string,
  groupId: string,
  success: (list: QuestionnaireQuestion[]) => void,
  failure: (error: any) => void,
) => {
  try {
    const { data } = await getQuestionGroupQuestion(barcode, groupId);
    questionnaireStore.initCurrentQuestionList(data.list);
    questionnaireStore.initQuestionnaireGroupTitle(data.groupName);
    success(data.list);
  } catch (error) {
    failure(error);
  }
};

/** Whether the person has agreed to research with this kit. */
export const getQuestionnaireAgreement = (
  barcode: string,
  version: number = appConstants.questionnaireAgreementVersion,
) =>
  mainHttpClient.get<{ agree?: boolean }>('/v3/questionnaire/agreement', {
    params: { barcode, version },
  });
