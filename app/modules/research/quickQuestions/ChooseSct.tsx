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
import { forgetAnswers, leavePersonChoice } from './run';

/** Asks for whom quick questions are answered. */
export const ChooseSct = ({ questionId }: { questionId?: unknown }) => {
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
      onConfirm={() => {
        // A link can have led here from a question that is open for somebody else.
        forgetAnswers();
        navigator.push('research/random-question/question', {
          questionId: textParam(questionId),
          currentBarcode,
        });
      }}
    />
  );
};
