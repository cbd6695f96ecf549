import { fail } from '../../reply';
import type { World } from '../../world';
import type { Account } from '../accounts';
import { type ReportModule, reportItems } from './items';

/** The item that a request names, for a barcode that has a report and may be read. */
export const itemFor = (
  world: World,
  account: Account,
  module: ReportModule,
  { id, barcode }: { id: string; barcode: string },
) => {
  const kit = world.kitFor(account, barcode);
  if (kit.stage !== 'reported') fail(2200, '报告尚未发布');
  const item = reportItems.find((one) => one.id === id && one.module === module);
  return item ?? fail(2013, '报告中没有这个项目');
};

/** What the records of all items have in common. */
export const commonRecord = (world: World, barcode: string, id: string) => {
  const like = world.votes.get(`${barcode} ${id}`);
  const isNew = Number(id) % 3 === 0;
  return {
    id,
    updateTime: Date.parse('2025-11-18'),
    updateLogs: isNew
      ? []
      : [
          {
            updateTime: Date.parse('2025-11-18'),
            content: '根据最新发表的研究，调整了位点的权重。',
          },
          {
            updateTime: Date.parse('2024-06-05'),
            content: '参考人群扩大到 82 万人，平均水平随之更新。',
          },
          { updateTime: Date.parse('2023-03-21'), content: '补充了生活建议和参考文献。' },
          { updateTime: Date.parse('2021-09-09'), content: '项目上线。' },
        ],
    feedback: like === undefined ? {} : { like },
  };
};
