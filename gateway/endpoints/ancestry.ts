import type { Family } from '../family';
import { fields } from '../reply';

/** What the ancestry tab asks for beside its overview. */
const ancestry: Family = ({ get, world }) => {
  get('/v1/ancestry_report/guide/report_pop_up_state', ({ account, query }) => {
    const { person_id } = fields(query, { person_id: 'string', type: 'string' });
    world.personFor(account, person_id);
    return { needPopUp: false };
  });

  get('/v1/ancestry_report_ds/synopses', () => ({ list: [] }));
};

export default ancestry;
