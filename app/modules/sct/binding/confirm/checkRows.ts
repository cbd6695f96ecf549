import type { ListEntry } from '@/components/List';
import { appConstants } from '@/core/constants';
import type { BindingSctData, CheckProgressInfo } from '@/core/sampleTypes';
import { formatDate } from '@/core/utils';
import { findStep } from '../steps';

const { bindAppellationCN, gender } = appConstants;

const toRows = (rows: [label: string, value: unknown, isShown?: boolean][]): ListEntry[] =>
  rows
    .filter(([, value, isShown = true]) => isShown && value !== undefined && value !== '')
    .map(([leftComponent, value]) => ({ leftComponent, rightComponent: String(value) }));

const formatDay = (day: BindingSctData['birthday'] | null | undefined) =>
  day ? formatDate(day) : undefined;

/** The upgraded product, once the user has agreed to it. */
export const getProductName = (info: CheckProgressInfo, binding: BindingSctData) =>
  Object.keys(binding.upgradeExperimentMapping ?? {}).length
    ? info.upgradeExperimentOptions?.[0]?.toName
    : info.productName;

export const getProductRows = (info: CheckProgressInfo, binding: BindingSctData) =>
  toRows([
    ['检测服务', getProductName(info, binding)],
    ['绑定码', binding.barcode],
  ]);

export const getPersonRows = (info: CheckProgressInfo, binding: BindingSctData) => {
  const isNew = binding.personId === null && !binding.useOldSample;
  const isAsked = (field: string) => isNew && !!findStep(info.configs, field);
  const { sex } = binding;
  return toRows([
    ['绑定检测人', binding.name],
    ['性别', sex === 1 || sex === 0 ? gender[sex] : undefined, isAsked('sex')],
    ['出生日期', formatDay(binding.birthday), isAsked('birthday')],
    ['姓氏', binding.surname, isAsked('surname')],
    ['民族', binding.nation, isAsked('nation')],
    ['籍贯', binding.birthplace, isAsked('birthplace')],
    ['检测人身份', bindAppellationCN[binding.appellation ?? '']],
  ]);
};

export const getStatementRows = (info: CheckProgressInfo, binding: BindingSctData) => {
  const steps = info.configs ?? [];
  const isAsked = (name: string) => steps.some(({ field }) => field === name);
  const agreed = (isAgreed: boolean) => (isAgreed ? '同意授权' : '不同意');
  return toRows([
    ['使用须知', '知情同意', isAsked('instructions')],
    ['样本保存', agreed(binding.authorize === 1), isAsked('authorize')],
    ['研究知情同意', agreed(binding.researchAgree === true), isAsked('researchAgree')],
    ['伴侣信息', '已确认无误', !!info.coupleBarcode?.barcode && binding.coupleConfirmed],
    [
      '祖源功能',
      binding.openAncestryFunction === true ? '开启使用' : '暂不开启',
      isAsked('openAncestryFunction') && !binding.useOldSample,
    ],
    ['采集日期', formatDay(binding.collectDate) ?? '未完成采集', isAsked('collectDate')],
  ]);
};
