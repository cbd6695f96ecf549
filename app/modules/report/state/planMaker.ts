import { sendSurely } from '@/core/requests/sendSurely';
import { stateStore } from '@/core/state/store';
import type { AppAction } from '@/core/state/types';

/** What tells whether somebody has a plan: without one it leads to the questions. */
interface Card {
  showGuide?: boolean;
}

interface Options<Answers, Outcome> {
  send: (answers: Answers) => Promise<{ data?: Outcome }>;
  /** The card as the store holds it, and as the service does. */
  getHeldCard: () => Card | undefined;
  fetchCard: (barcode: string) => Promise<{ data?: Card }>;
  /** Has the store ask for the card anew. */
  forgetCard: AppAction;
}

const hasPlan = (card?: Card) => card?.showGuide === false;

/** Has a plan made from a person's answers, also when only the answer of the service gets lost. */
export const planMaker = <Answers extends { barcode: string }, Outcome extends object = object>({
  send,
  getHeldCard,
  fetchCard,
  forgetCard,
}: Options<Answers, Outcome>) => {
  const make = sendSurely({
    send: async (answers: Answers): Promise<Partial<Outcome>> => (await send(answers)).data ?? {},
    // A plan that takes the place of another can't be told from that: it is sent again.
    look: () => hasPlan(getHeldCard()),
    find: async ({ barcode }, hadPlan) =>
      !hadPlan && hasPlan((await fetchCard(barcode)).data) ? {} : undefined,
    getSubject: ({ barcode }) => barcode,
  });
  return async (answers: Answers) => {
    try {
      return (await make(answers)).result;
    } catch (error) {
      // It may be there all the same.
      stateStore.dispatch(forgetCard);
      throw error;
    }
  };
};
