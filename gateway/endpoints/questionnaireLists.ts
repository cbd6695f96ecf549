import { roll } from '../data/dice';
import { scene } from '../data/pictures';
import { questionnaires } from '../data/questionnaires';
import type { Family } from '../family';
import { page } from '../reply';

/** What a person can answer, and what she has answered. */
const questionnaireLists: Family = ({ get, world }) => {
  const groupsOf = (barcode: string, isAnswered: boolean) =>
    Object.entries(questionnaires)
      .filter(([id]) => world.answeredGroups.has(`${barcode} ${id}`) === isAnswered)
      .map(([id, one]) => ({
        id,
        name: one?.groupName,
        backgroundImgUrl: scene('questionnaire', 'square'),
        participationNum: Math.round(2000 + 20_000 * roll('participants', id)),
        status: isAnswered ? 2 : 1,
      }));

  for (const [name, isAnswered] of [
    ['unanswered_groups', false],
    ['answered_groups', true],
  ] as const) {
    get(`/v1/questionnaire_ds/questionnaire_groups/${name}/me`, ({ account, query }) =>
      page(groupsOf(world.kitFor(account, query.barcode).barcode, isAnswered), query),
    );
  }
};

export default questionnaireLists;
