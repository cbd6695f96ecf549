import { appConstants } from '@/core/constants';
import { describeResult, resultOf } from './familyResults';

const { lock } = appConstants.productStatus;
const member = { barcode: 'b', name: '陈秀兰', hasReport: true };
const entry = { barcode: 'b', value: { colorType: 1, result: '偏高' } };
const retested = { barcode: 'b', value: { ...entry.value, undetected: 1 } };

it.each([
  ['own', 'mother', member, [{ barcode: 'a', value: { result: '偏低' } }, entry], '偏高'],
  ['without the item', 'mother', member, [], '无此项目'],
  ['without a report', 'mother', { ...member, hasReport: false }, undefined, '检测中...'],
  [
    'of a person outside the account',
    'mother',
    { ...member, name: undefined },
    [entry],
    '检测人不在此账户下',
  ],
  ['tested again', 'mother', member, [retested], '补测中...'],
  ['tested again among several', 'siblings', member, [retested], '偏高'],
])('takes the result %s', (_, position, relative, results, text) => {
  expect(resultOf(position, relative, results).result).toBe(text);
});

const advice = { mutationAdvice: '1.8 倍', resultAdvice: '风险较高，建议检查，不必担心' };

it.each([
  [
    'disease',
    { colorType: 1, result: '偏高', describeResult: advice },
    '1.8 倍\n风险较高，\n建议检查，不必担心',
  ],
  ['disease', { colorType: 0, result: '平均', describeResult: advice }, '平均'],
  ['disease', { colorType: 2, result: '无此项目' }, '无此项目'],
  ['inherit', { colorType: 1, result: '携带变异，请咨询' }, '携带变异，\n请咨询'],
  ['trait', { result: '喝酒，脸红' }, '喝酒，脸红'],
  ['disease', { colorType: 1, productStatus: lock, productStatusDescription: '未解锁' }, '未解锁'],
  ['trait', {}, ''],
])('words a %s', (category, value, text) => {
  expect(describeResult(category, value).text).toBe(text);
});
