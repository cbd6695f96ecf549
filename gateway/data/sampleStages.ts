/** Courier states of a sample, as the app's status button reads them. */
interface Express {
  /** 1 a return can be booked, 2 a pick-up is booked. */
  expressStatus: number;
  type: 'BIND' | 'RESAMPLE' | 'DEFAULT';
  returnStatus?: 'WAIT_POSTMAN' | 'RETURNED_WAIT_LAB_GOT' | 'RETURNED_WAIT_LAB_RECEIPT';
}

interface StageText {
  id: number;
  title: string;
  normalDescription?: string;
  notExpectedDescription?: string;
  /** One line for lists of waiting samples. */
  statusDescription: string;
  /** A line at the top of the page. */
  announcement?: string;
  failed?: boolean;
  tip?: { type: string; key: string; name: string };
  needSampleCollect?: boolean;
  canConfirmAddress?: boolean;
  express?: Express;
  /** The steps that led here, oldest first. */
  steps: string[];
}

const bound = ['已绑定采集器'];
const collected = [...bound, '已提交采样日期'];
const pickedUp = [...collected, '快递员已揽收'];
const received = [...pickedUp, '实验室已签收样本'];
const laboratory = [...received, '样本质检合格', '开始 DNA 提取'];

const sampleStages = {
  bound: {
    id: 10,
    title: '等待寄回样本',
    normalDescription: '请按照说明完成采样，并预约快递将样本寄回实验室。',
    statusDescription: '待寄回',
    express: { expressStatus: 1, type: 'BIND' },
    steps: bound,
  },
  uncollected: {
    id: 11,
    title: '等待采样',
    normalDescription: '采样后请填写采集日期，以便实验室准确解读结果。',
    statusDescription: '待填写采集日期',
    tip: { type: 'HP_COLLECTION_VIDEO', key: 'COLLECTION_EXAMPLE', name: '怎样采集样本？' },
    needSampleCollect: true,
    steps: bound,
  },
  pickup: {
    id: 20,
    title: '等待快递员上门',
    normalDescription: '快递员将在预约时间内上门取件，请保持手机畅通。',
    statusDescription: '已预约寄回',
    express: { expressStatus: 2, type: 'BIND', returnStatus: 'WAIT_POSTMAN' },
    steps: [...collected, '已预约上门取件'],
  },
  returning: {
    id: 30,
    title: '样本寄回途中',
    normalDescription: '样本正在寄往实验室，签收后会通知你。',
    statusDescription: '寄回途中',
    announcement: '受天气影响，部分地区的快递可能延迟 1 至 2 天',
    express: { expressStatus: 2, type: 'BIND', returnStatus: 'RETURNED_WAIT_LAB_GOT' },
    steps: pickedUp,
  },
  received: {
    id: 40,
    title: '实验室已收到样本',
    normalDescription: '样本正在登记与质检，一般需要 2 个工作日。',
    statusDescription: '样本质检中',
    steps: received,
  },
  laboratory: {
    id: 50,
    title: '实验室检测中',
    normalDescription: '样本质检合格，正在进行检测，预计 3 周后生成报告。',
    statusDescription: '检测中',
    tip: { type: 'TEXT', key: 'LABORATORY_PROCESS', name: '实验室是怎么检测的？' },
    steps: laboratory,
  },
  recollection: {
    id: 60,
    title: '需要重新采样',
    notExpectedDescription:
      '本次样本的有效细胞量不足，无法继续检测。我们将免费为你寄送新的采集器。',
    statusDescription: '需重新采样',
    failed: true,
    canConfirmAddress: true,
    steps: [...received, '样本质检未通过'],
  },
  resending: {
    id: 61,
    title: '新采集器已寄出',
    normalDescription: '收到新采集器后，请重新采样并寄回实验室。',
    statusDescription: '新采集器已寄出',
    express: { expressStatus: 1, type: 'RESAMPLE' },
    steps: [...received, '样本质检未通过', '新采集器已寄出'],
  },
  reported: {
    id: 90,
    title: '报告已生成',
    normalDescription: '检测已完成，可以查看结果了。',
    statusDescription: '已出报告',
    steps: [...laboratory, '上机检测与数据分析', '报告已生成'],
  },
} as const satisfies Record<string, StageText>;

export type Stage = keyof typeof sampleStages;

export const stageText = (stage: Stage): StageText => sampleStages[stage];
