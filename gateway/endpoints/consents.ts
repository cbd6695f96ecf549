import type { Family } from '../family';
import { fields } from '../reply';

/** The research consent of a kit and the privacy switches of a person. */
const consents: Family = ({ get, post, put, world }) => {
  /** Switches that were set by hand, by person and feature. */
  const switches = new Map<string, boolean>();

  get('/v3/questionnaire/agreement', ({ account, query }) => ({
    agree: world.kitFor(account, query.barcode).researchAgree,
  }));

  post('/v3/questionnaire/agreement', ({ account, query, body }) => {
    const { agree } = fields(body, { agree: 'boolean', version: 'number' });
    world.kitFor(account, query.barcode).researchAgree = agree;
  });

  get('/v1/sct_as/subject_privacy_switches/me', ({ account, query }) => {
    const { features } = fields(query, { features: 'string' });
    const { id, basic } = world.personFor(account, query.person_id);
    const statuses = features
      .split(',')
      .map((feature) => [
        feature,
        switches.get(`${id} ${feature}`) ?? !!basic.openGeneRelationship,
      ]);
    return { statuses: Object.fromEntries(statuses) };
  });

  put('/v1/sct_as/subject_privacy_switches/me', ({ account, query, body }) => {
    const { feature, open } = fields(body, { feature: 'string', open: 'boolean' });
    switches.set(`${world.ownPersonFor(account, query.person_id).id} ${feature}`, open);
    return true;
  });
};

export default consents;
