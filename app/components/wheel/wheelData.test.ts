import { appConstants } from '@/core/constants';
import { createDateData } from './BirthdayPicker';
import { getDataSource, getDefaultPosition, type ValuePickerOptions } from './ValuePicker';
import { getColumns, getSelection, turnColumn } from './wheelData';

const { numSingleColumn, numMultiColumn, strSingleColumn, strMultiColumn } =
  appConstants.pickerType;

const open = (options: Omit<ValuePickerOptions, 'onPickerConfirm'>) =>
  getColumns(getDataSource(options.type, options.configData), getDefaultPosition(options));

const kilograms = { id: 'a', unit: 'Kg', minLimit: 20, maxLimit: 200, precision: 0.1 };
const pounds = { id: 'b', unit: '磅', minLimit: 40, maxLimit: 400, precision: 1 };

it.each([
  [
    'whole steps',
    { minLimit: 100, maxLimit: 230, precision: 1, unit: 'cm' },
    131,
    '100cm',
    '230cm',
  ],
  ['half steps', { minLimit: 0.5, maxLimit: 4, precision: 0.5, unit: 'Kg' }, 8, '0.5Kg', '4Kg'],
  ['no unit', { minLimit: 0, maxLimit: 120, precision: 1 }, 121, '0', '120'],
  ['no step', { minLimit: 1, maxLimit: 9, precision: 0, unit: null }, 9, '1', '9'],
  ['odd steps', { minLimit: 0, maxLimit: 2.1, precision: 0.7, unit: '' }, 4, '0', '2.1'],
])('makes one wheel of numbers: %s', (_name, configuration, count, first, last) => {
  const [{ entries }, ...others] = open({ type: numSingleColumn, configData: [configuration] });
  expect([entries.length, entries[0], entries.at(-1)]).toEqual([count, first, last]);
  expect(others).toEqual([]);
});

it.each([
  [0.1, 10, '.0Kg', '.9Kg'],
  [0.25, 4, '.00Kg', '.75Kg'],
  [0.29, 4, '.00Kg', '.87Kg'],
  [0.05, 20, '.00Kg', '.95Kg'],
  [0.001, 100, '.00Kg', '.99Kg'],
])('makes wheels of whole numbers and fractions of %d', (precision, count, first, last) => {
  const configData = [{ ...kilograms, precision }];
  const [whole, fractions] = open({ type: numSingleColumn, configData });
  expect([whole.entries.length, whole.entries.at(-1)]).toEqual([180, '199']);
  expect([fractions.entries.length, fractions.entries[0], fractions.entries.at(-1)]).toEqual([
    count,
    first,
    last,
  ]);
});

it.each<[string, Omit<ValuePickerOptions, 'onPickerConfirm'>, string[]]>([
  [
    'a value with its unit',
    { type: numSingleColumn, configData: [{ ...pounds, defaultNumberPosition: 90 }] },
    ['90磅'],
  ],
  [
    'a value over two wheels',
    { type: numSingleColumn, configData: [{ ...kilograms, defaultNumberPosition: 65.5 }] },
    ['65', '.5Kg'],
  ],
  [
    'a whole value over two wheels',
    { type: numSingleColumn, configData: [{ ...kilograms, defaultNumberPosition: 65 }] },
    ['65', '.0Kg'],
  ],
  ['the first unit', { type: numMultiColumn, configData: [pounds, kilograms] }, ['磅', '40']],
  [
    'the unit asked for',
    {
      type: numMultiColumn,
      configData: [pounds, { ...kilograms, defaultNumberPosition: 50 }],
      defaultOptionValue: 'a',
    },
    ['Kg', '50', '.0'],
  ],
  [
    'an unknown unit',
    { type: numMultiColumn, configData: [pounds, kilograms], defaultOptionValue: 'x' },
    ['磅', '40'],
  ],
  [
    'the text asked for',
    {
      type: strSingleColumn,
      configData: [{ rollerElements: ['早', '晚'], defaultStringPosition: '晚' }],
      defaultOptionValue: '晚',
    },
    ['晚'],
  ],
  [
    'the first texts',
    {
      type: strMultiColumn,
      configData: [{ rollerElements: ['早', '晚'] }, { rollerElements: ['一', '二'] }],
    },
    ['早', '一'],
  ],
  ['nothing', { type: numMultiColumn, configData: [pounds] }, []],
])('starts at %s', (_name, options, selection) => {
  expect(getSelection(open(options))).toEqual(selection);
});

it('keeps linked wheels together', () => {
  const dates = createDateData();
  const turn = (selection: string[], place: number, entry: string) => {
    const columns = getColumns(dates, selection);
    return getSelection(turnColumn(dates, columns, place, columns[place].entries.indexOf(entry)));
  };
  expect(turn(['2001年', '1月', '31日'], 1, '2月')).toEqual(['2001年', '2月', '28日']);
  expect(turn(['2000年', '2月', '29日'], 0, '1900年')).toEqual(['1900年', '2月', '28日']);
  expect(turn(['1999年', '2月', '28日'], 0, '2000年')).toEqual(['2000年', '2月', '28日']);

  const reactions = [{ 皮肤: ['瘙痒', '红疹', '水肿'] }, { 呼吸: ['喷嚏', '咳嗽', '气喘'] }];
  const columns = getColumns(reactions, ['皮肤', '水肿']);
  expect(getSelection(turnColumn(reactions, columns, 0, 1))).toEqual(['呼吸', '喷嚏']);
});
