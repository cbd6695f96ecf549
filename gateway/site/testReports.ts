import { kits } from '../data/persons';
import { describeTestReport } from '../data/report/singleTests';

/** Where the reports of the tests without a gene report stand. */
export const testReportPaths = [
  '/report/hpv/detail',
  '/report/amh',
  '/report/vade',
  '/report/hp/detail',
  '/report/ngs/overview',
  '/report/traits/detail/638415dbffa70e021e29ceda',
  '/report/crc/detail',
  '/report/diabetes/overview',
  '/report/wgs/overview',
];

const style = `
<style>
  ul { margin: 0; padding: 16px 16px 16px 32px; border-radius: 12px; background: #f3f3f5;
    font-weight: 600; color: #28282a }
</style>`;

/** The report of one sample. */
export const drawTestReport = (barcode: string | undefined) => {
  const kit = kits().find((one) => one.barcode === barcode && one.stage === 'reported');
  if (!kit) return { title: '没有这份报告', body: '<p>请回到健康页重新打开。</p>' };
  const { name, desc, meaning, advice } = describeTestReport(kit);
  const lines = desc.split('\n').map((line) => `<li>${line}</li>`);
  return {
    title: name,
    body: `${style}<ul>${lines.join('')}</ul>
<h2>这意味着什么</h2><p>${meaning}</p>
<h2>接下来可以做什么</h2><p>${advice}</p>
<h2>请注意</h2><p><small>本结果不能代替医生的诊断。样例报告。</small></p>`,
  };
};
