import { questionnaires } from '../data/questionnaires';
import type { Family } from '../family';
import { fail } from '../reply';

const questionnaireFamily: Family = ({ get, world }) => {
  get(
    '/v1/questionnaire_ds/questionnaire_groups/:id/questionnaires',
    ({ account, query, params }) => {
      world.kitFor(account, query.barcode);
      return questionnaires[params.id] ?? fail(4010, '问卷不存在');
    },
  );
};

export default questionnaireFamily;
