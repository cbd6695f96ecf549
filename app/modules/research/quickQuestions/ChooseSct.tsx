import { useState } from 'react';
import { usePersonList } from '@/components/personSwitcher/usePersonList';
import { textParam } from '@/core/routeParams';
import { navigator } from '@/navigation/navigator';
import {
  AnsweringPersons,
  canAnswer,
  getOwnBarcode,
  sortRows,
  toAnsweringRows,
} from '../questionnaire/AnsweringPersons';
import { randomQuestionStore } from '../state/RandomQuestionStore';
import { leavePersonChoice } from './run';

/** Asks for whom quick questions are answered. */
export const ChooseSct = ({ questionId }: { questionId?: unknown }) => {
  const [questions] = useState(() => randomQuestionStore.randomQuestionList);
  const [ownBarcode] = useState(getOwnBarcode);
  const [currentBarcode, setCurrentBarcode] = useState(ownBarcode);
  const { list, listProps } = usePersonList(canAnswer);
  return (
    <AnsweringPersons
      rows={sortRows(toAnsweringRows(list), ownBarcode)}
      chosen={currentBarcode}
      listProps={listProps}
      onClose={leavePersonChoice}
      chooseBarcode={setCurrentBarcode}
      onConfirm={() =>
        navigator.push('research/random-question/question', {
          questions,
          questionId: textParam(questionId),
          currentBarcode,
        })
      }
    />
  );
};
