import type { CheckProgressInfo } from '@/core/sampleTypes';
import { emptyBinding } from '@/core/stores/SctStore';
import { getPersonRows, getProductRows, getStatementRows } from './checkRows';

const steps = (...fields: string[]) => fields.map((field) => ({ field }));
const info: CheckProgressInfo = {
  productName: '肿瘤检测',
  upgradeExperimentOptions: [{ fromId: '1', toId: '2', fromName: '旧版', toName: '新版' }],
  coupleBarcode: { barcode: 'b' },
  configs: [
    { field: 'person', configs: steps('name', 'sex', 'birthday') },
    ...steps('authorize', 'researchAgree', 'openAncestryFunction', 'collectDate'),
  ],
};
const answers = {
  ...emptyBinding(),
  barcode: '800-0000-0001',
  name: '小满',
  sex: 0,
  surname: '林',
  birthday: new Date(1990, 0, 5).getTime(),
  appellation: 'father',
};

const show = (rows: ReturnType<typeof getPersonRows>) =>
  rows.map(({ leftComponent, rightComponent }) => `${leftComponent} ${rightComponent}`);

test('shows what was asked of a new person, and less of a known one', () => {
  expect(show(getPersonRows(info, answers))).toEqual([
    '绑定检测人 小满',
    '性别 女',
    '出生日期 1990年01月05日',
    '检测人身份 爸爸',
  ]);
  // Where results depend on the age the birthday is a step of its own.
  const byAge = { ...info, configs: [{ field: 'person' }, { field: 'birthday' }] };
  expect(show(getPersonRows(byAge, answers))).toContain('出生日期 1990年01月05日');
  const known = { ...answers, personId: 'p1', appellation: null };
  expect(show(getPersonRows(info, known))).toEqual(['绑定检测人 小满']);
});

test('names the upgraded product once the upgrade is accepted', () => {
  const upgraded = { ...answers, upgradeExperimentMapping: { 1: '2' } };
  expect(show(getProductRows(info, answers))[0]).toBe('检测服务 肿瘤检测');
  expect(show(getProductRows(info, upgraded))[0]).toBe('检测服务 新版');
});

test('shows each consent as it was given', () => {
  expect(show(getStatementRows(info, { ...answers, collectDate: null }))).toEqual([
    '样本保存 不同意',
    '研究知情同意 不同意',
    '祖源功能 暂不开启',
    '采集日期 未完成采集',
  ]);
  const agreed = { ...answers, authorize: 1, researchAgree: true, coupleConfirmed: true };
  expect(show(getStatementRows(info, { ...agreed, useOldSample: true }))).toEqual([
    '样本保存 同意授权',
    '研究知情同意 同意授权',
    '伴侣信息 已确认无误',
    '采集日期 未完成采集',
  ]);
});
