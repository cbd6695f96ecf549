import { stateStore } from '../state/store';

/** Two accounts may see the same shared person, and not in the same way. */
const getReader = () => {
  const { token, currentPersonId } = stateStore.getState().user;
  return `${token} ${currentPersonId}`;
};

/**
 * Lets a request start before the section stands that shows its reply. Whoever draws the section
 * takes the reply, once and only for the same person; without one that waits it is asked for now.
 */
export const askedAhead = <Reply>(request: () => Promise<Reply>) => {
  let asked: { reader: string; reply: Promise<Reply>; arrived?: Reply } | undefined;
  const ofReader = () => (asked?.reader === getReader() ? asked : undefined);
  return {
    ask: () => {
      const one: typeof asked = { reader: getReader(), reply: request() };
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
    peek: (): Reply | undefined => ofReader()?.arrived,
    take: (): Promise<Reply> => {
      const reply = ofReader()?.reply;
      asked = undefined;
      return reply ?? request();
    },
  };
};
