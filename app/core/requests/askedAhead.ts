import { stateStore } from '../state/store';

/**
 * Lets a request start before the section stands that shows its reply. Whoever draws the section
 * takes the reply, once and only for the same person; without one that waits it is asked for now.
 */
export const askedAhead = <Reply>(request: () => Promise<Reply>) => {
  const currentPerson = () => stateStore.getState().user.currentPersonId;
  let waiting: { personId: unknown; reply: Promise<Reply> } | undefined;
  return {
    ask: () => {
      waiting = { personId: currentPerson(), reply: request() };
      // Who takes it hears of a failure.
      waiting.reply.catch(() => {});
    },
    take: (): Promise<Reply> => {
      const asked = waiting;
      waiting = undefined;
      return asked && asked.personId === currentPerson() ? asked.reply : request();
    },
  };
};
