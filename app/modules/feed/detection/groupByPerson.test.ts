import { kit, person } from '@/core/state/testPersons';
import { processingData } from './groupByPerson';

const status = (barcode: string, suit = false) => ({ barcode, suit, productName: barcode });

test('kits stand under their persons, sets last; kits of unknown persons are left out', () => {
  const persons = [person('ann', [kit('a1'), kit('a2'), kit('a3')]), person('bob', [kit('b1')])];
  const list = [status('b1'), status('a1', true), status('x1'), status('a2', true), status('a3')];
  expect(processingData(list, persons)).toEqual([
    { id: 'bob', data: [status('b1')] },
    { id: 'ann', data: [status('a3'), [status('a1', true), status('a2', true)]] },
  ]);
});
