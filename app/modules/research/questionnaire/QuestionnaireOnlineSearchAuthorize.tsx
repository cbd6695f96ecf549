import { type ComponentProps, useEffect } from 'react';
import { answerResearch } from '@/core/api/researchConsent';
import { ConsentPage } from '@/modules/webview/ConsentPage';
import { navigator } from '@/navigation/navigator';
import { fetchCurrentQuestionnaireList } from '../api/questionnaires';
import { openQuestions } from './runs';

type ScreenProps = Omit<ComponentProps<typeof ConsentPage>, 'path' | 'agree' | 'refuse'>;

interface Params extends ScreenProps {
  /** Of the kit whose results research may use. */
  barcode: string;
  entryId: string;
  questionNeedLocation?: boolean;
}

const ignore = () => {};
const close = {
  type: 'iconBtn' as const,
  params: { icon: 'ic_26_close', handlePress: () => navigator.pop() },
};

/** Asks for the consent to research before the first questionnaire. Whoever refuses answers it too. */
export const QuestionnaireOnlineSearchAuthorize = ({
  barcode,
  entryId,
  questionNeedLocation,
  ...props
}: Params) => {
  useEffect(() => {
    void fetchCurrentQuestionnaireList(barcode, entryId, ignore, ignore);
  }, [barcode, entryId]);

  const answer = (agree: boolean) => () => {
    void answerResearch(agree, barcode);
    openQuestions({ questionnaireId: entryId, currentBarcode: barcode, questionNeedLocation });
  };
  return (
    <ConsentPage
      {...props}
      title="研究知情同意书"
      headerConfig={{ right: close }}
      path="/protocol/online-search?hideBtn=true"
      isGated
      agree={{ text: '同意授权', onPress: answer(true) }}
      refuse={{ text: '不同意', onPress: answer(false) }}
    />
  );
};
