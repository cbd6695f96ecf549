import { observer } from 'mobx-react';
import { useCallback, useLayoutEffect, useState } from 'react';
import { BaseErrorHandle } from '@/components/errors/BaseErrorHandle';
import { PageLoading } from '@/components/errors/PageLoading';
import { useIsInFront } from '@/components/forms/useIsInFront';
import { useSendOnce } from '@/components/forms/useSendOnce';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import { usePersonList } from '@/components/personSwitcher/usePersonList';
import { appConstants } from '@/core/constants';
import { alertService } from '@/core/overlays/alertService';
import { modalLoading } from '@/core/overlays/modalLoading';
import { showFailure } from '@/core/overlays/showFailure';
import type { ApiError } from '@/core/types';
import { navigator } from '@/navigation/navigator';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import {
  fetchBarcodesQuestionnaireStatus,
  fetchCurrentQuestionnaireList,
  fetchQuestionnaireAgreement,
} from '../api/questionnaires';
import { completedQuestionnaireStore } from '../state/CompletedQuestionnaireStore';
import { questionnaireStore } from '../state/QuestionnaireStore';
import {
  type AnsweringPersonRow,
  AnsweringPersons,
  getOwnBarcode,
  sortRows,
  toAnsweringRows,
} from './AnsweringPersons';
import { checkQuestions, openQuestions } from './runs';

interface Params {
  questionnaireId: string;
  questionNeedLocation?: boolean;
  status?: boolean;
}

/** Asks for whom a questionnaire is answered, and who has done so already. */
export const SctChooseToAnswer = observer(
  ({ questionnaireId, questionNeedLocation = false, status = true }: Params) => {
    const store = status ? questionnaireStore : completedQuestionnaireStore;
    const [ownBarcode] = useState(getOwnBarcode);
    const [currentBarcode, setCurrentBarcode] = useState(ownBarcode);
    const [loading, setLoading] = useState(true);
    const [error, setError] = useState<ApiError>();
    const { list, listProps } = usePersonList();
    const close = useCloseScreen();
    const isInFront = useIsInFront();

    const persons = toAnsweringRows(list);
    const barcodes = persons.map(({ barcode }) => barcode).join();
    const fetchStatus = useCallback(() => {
      setError(undefined);
      const end = (failure?: ApiError) => {
        setLoading(false);
        setError(failure);
      };
      if (!barcodes) {
        end();
        return;
      }
      void fetchBarcodesQuestionnaireStatus(
        barcodes.split(','),
        [questionnaireId],
        () => end(),
        end,
      );
    }, [barcodes, questionnaireId]);
    // Before the next frame: the answer is on its way while that is drawn.
    useLayoutEffect(fetchStatus, [fetchStatus]);
    const reload = () => {
      setLoading(true);
      fetchStatus();
    };

    const rows = store.questionStatus.flatMap((entry) => {
      const person = persons.find(({ barcode }) => barcode === entry.barcode);
      const isFinish = entry.status === appConstants.questionStatus.finish;
      return person ? [{ ...person, isFinish }] : [];
    });

    const start = useSendOnce(async (barcode: string) => {
      const fail = (failure: ApiError) => {
        showFailure(failure, '服务器开小差，请稍后重试');
        questionnaireStore.clearQuestionList();
      };
      questionnaireStore.clearQuestionList();
      questionnaireStore.clearAnsweredCount();
      let isReady = false;
      const load = async () => {
        let isKnown = false;
        await fetchQuestionnaireAgreement(barcode, () => (isKnown = true), fail);
        if (!isKnown) return;
        await fetchCurrentQuestionnaireList(barcode, questionnaireId, () => (isReady = true), fail);
      };
      await modalLoading.during(load);
      if (!isReady || !isInFront() || !checkQuestions({ questionNeedLocation })) return;
      if (store.isCommitQUA) {
        const consent = { barcode, entryId: questionnaireId, questionNeedLocation };
        navigator.replace('research/questionnaire/authorize', consent);
      } else openQuestions({ questionnaireId, currentBarcode: barcode, questionNeedLocation });
    });

    const amendQuestionnaire = ({ name, barcode }: AnsweringPersonRow) =>
      alertService.alert(`${name} 已经填过一次`, '确认要重新填写并替换之前的吗？', [
        { text: '取消' },
        {
          text: '确认',
          onPress: () => {
            setCurrentBarcode(barcode);
            void start(barcode);
          },
        },
      ]);

    if (loading || error) {
      return (
        <>
          <KLNavigationBar left="back" />
          {error ? <BaseErrorHandle code={error.errorCode} reload={reload} /> : <PageLoading />}
        </>
      );
    }
    return (
      <AnsweringPersons
        rows={sortRows(rows, ownBarcode)}
        chosen={currentBarcode}
        listProps={listProps}
        onClose={close}
        chooseBarcode={setCurrentBarcode}
        amendQuestionnaire={amendQuestionnaire}
        onConfirm={() => void start(currentBarcode)}
      />
    );
  },
);
