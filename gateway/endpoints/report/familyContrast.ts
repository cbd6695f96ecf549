import type { Account } from '../../data/accounts';
import type { Person } from '../../data/persons';
import { diseaseRisk } from '../../data/report/diseaseRisks';
import { reportItems } from '../../data/report/items';
import { resultOf as itemResult } from '../../data/report/results';
import type { Family } from '../../family';
import { fail, fields } from '../../reply';

/** The family tree, and what an item says of parents and child. */
const familyContrast: Family = ({ get, world }) => {
  const placeOf = (account: Account, appellation: string) => {
    const person = world.persons.find(
      (one) => one.userId === account.id && one.appellation === appellation,
    );
    const kit = person && world.kitsOf(account, person)[0];
    return kit && { barcode: kit.barcode };
  };

  get('/v1/user/family', ({ account }) => ({
    family: Object.fromEntries(
      ['me', 'father', 'mother', 'couple'].map((place) => [place, placeOf(account, place)]),
    ),
  }));

  get('/v3/report/family-contrast/item', ({ account, query }) => {
    const { barcode, id, module } = fields(query, {
      barcode: 'string',
      id: 'string',
      module: 'string',
    });
    const item =
      reportItems.find((one) => one.id === id && one.module === module) ??
      fail(2013, '报告中没有这个项目');

    const resultOf = (person: Person | undefined, own?: string) => {
      const mayRead = person && world.canRead(account, person);
      const kits = mayRead ? world.kitsOf(account, person) : [];
      const kit = kits.find((one) => one.barcode === own) ?? kits[0];
      if (!kit) return {};
      if (kit.stage !== 'reported') return { barcode: kit.barcode };
      if (module !== 'disease') {
        return { barcode: kit.barcode, value: { result: itemResult(kit.barcode, item).text } };
      }
      const { multiple, level } = diseaseRisk(kit.barcode, item.name);
      const isRaised = level === '偏高' || level === '略高';
      return { barcode: kit.barcode, value: { multiple, colorType: isRaised ? 1 : 2 } };
    };
    const person = world.personFor(account, world.kitFor(account, barcode).personId);
    const parent = (appellation: string) =>
      person.appellation === 'me'
        ? world.persons.find(
            (one) => one.userId === person.userId && one.appellation === appellation,
          )
        : undefined;
    return {
      me: resultOf(person, barcode),
      father: resultOf(parent('father')),
      mother: resultOf(parent('mother')),
    };
  });
};

export default familyContrast;
