import { stateStore } from '../state/store';

/**
 * Lets a request start before the section stands that shows its reply. Whoever draws the section
 * takes the reply, once and only for the same person; without one that waits it is asked for now.
 */
export const askedAhead = <Reply>(request: () => Promise<Reply>) => {
  let asked: { personId: unknown; reply: Promise<Reply>; arrived?: Reply } | undefined;
  const ofPerson = () =>
    asked?.personId === stateStore.getState().user.currentPersonId ? asked : undefined;
  return {
    ask: () => {
      const one: typeof asked = {
        personId: stateStore.getState().user.currentPersonId,
        reply: request(),
      };
      asked = one;
      one.reply.then(
        (reply) => {
          one.arrived = reply;
        },
        // Who takes it hears of a failure.
        () => {},
      );
    },
    /** What is there already, so that the section is complete when it is first drawn. */
    peek: (): Reply | undefined => ofPerson()?.arrived,
    take: (): Promise<Reply> => {
      const reply = ofPerson()?.reply;
      asked = undefined;
      return reply ?? request();
    },
  };
};
