import type { Reference } from './place';

interface Cancer {
  englishName: string;
  description: string;
  genes: [name: string, exonCount: number][];
  references: Reference[];
}

const guidelines = (subject: string): Reference => [
  'National Comprehensive Cancer Network. ',
  `Genetic/familial high-risk assessment: ${subject}. `,
  'NCCN Clinical Practice Guidelines in Oncology, 2024.',
];

/** Tumours of which a part is inherited. */
export const cancers: Record<string, Cancer> = {
  乳腺癌: {
    englishName: 'Breast Cancer',
    description:
      '乳腺癌是女性最常见的恶性肿瘤，其中约 5% 到 10% 由遗传引起。携带 BRCA1 或 BRCA2 致病突变的女性，一生中患病的可能明显较高，但加强检查能在很早的时候发现它。没有检测到突变的人，也请从 40 岁起每一到两年检查一次。',
    genes: [
      ['BRCA1', 23],
      ['BRCA2', 27],
      ['PALB2', 13],
      ['TP53', 11],
      ['CHEK2', 15],
      ['ATM', 63],
    ],
    references: [
      guidelines('breast, ovarian, pancreatic, and prostate'),
      [
        'Kuchenbaecker KB 等. ',
        'Risks of breast, ovarian, and contralateral breast cancer for BRCA1 and BRCA2 mutation carriers. ',
        'JAMA, 2017, 317: 2402-2416.',
      ],
    ],
  },
  卵巢癌: {
    englishName: 'Ovarian Cancer',
    description:
      '卵巢癌早期很少有感觉，约五分之一由遗传引起。持续的腹胀、食欲减退或尿频值得请妇科医生看一看。家中有两位以上亲属患乳腺癌或卵巢癌的人，建议做遗传咨询。',
    genes: [
      ['BRCA1', 23],
      ['BRCA2', 27],
      ['BRIP1', 20],
      ['RAD51C', 9],
      ['RAD51D', 10],
    ],
    references: [guidelines('breast, ovarian, pancreatic, and prostate')],
  },
  结直肠癌: {
    englishName: 'Colorectal Cancer',
    description:
      '多数结直肠癌由息肉慢慢变化而来，这个过程往往需要十年，所以肠镜既能发现它，也能预防它。约 5% 与遗传有关，其中最常见的是林奇综合征。',
    genes: [
      ['MLH1', 19],
      ['MSH2', 16],
      ['MSH6', 10],
      ['PMS2', 15],
      ['APC', 16],
      ['MUTYH', 16],
      ['EPCAM', 9],
    ],
    references: [
      guidelines('colorectal, endometrial, and gastric'),
      [
        'Lynch HT, de la Chapelle A. ',
        'Hereditary colorectal cancer. ',
        'New England Journal of Medicine, 2003, 348: 919-932.',
      ],
    ],
  },
  胃癌: {
    englishName: 'Gastric Cancer',
    description:
      '胃癌主要与幽门螺杆菌感染、高盐和腌制的食物有关，由遗传引起的不到 3%。根除幽门螺杆菌是最有效的预防，40 岁以后可以考虑做一次胃镜。',
    genes: [
      ['CDH1', 16],
      ['CTNNA1', 18],
      ['STK11', 10],
    ],
    references: [guidelines('colorectal, endometrial, and gastric')],
  },
  前列腺癌: {
    englishName: 'Prostate Cancer',
    description:
      '前列腺癌多在 60 岁以后发生，进展通常很慢。父亲或兄弟患病的男性，建议从 45 岁起和医生讨论是否检查 PSA。',
    genes: [
      ['BRCA2', 27],
      ['HOXB13', 2],
      ['ATM', 63],
      ['CHEK2', 15],
    ],
    references: [guidelines('breast, ovarian, pancreatic, and prostate')],
  },
  甲状腺髓样癌: {
    englishName: 'Medullary Thyroid Cancer',
    description:
      '这是一种少见的甲状腺癌，约四分之一由 RET 基因的突变引起。家中有人确诊时，亲属做一次基因检测就能知道自己是否需要随访。',
    genes: [['RET', 20]],
    references: [
      [
        'Wells SA Jr 等. ',
        'Revised American Thyroid Association guidelines for the management of medullary thyroid carcinoma. ',
        'Thyroid, 2015, 25: 567-610.',
      ],
    ],
  },
  肾癌: {
    englishName: 'Kidney Cancer',
    description:
      '肾癌常在体检的超声中偶然发现，早期手术的效果很好。约 3% 到 5% 与遗传有关，这些人往往较年轻，两侧肾脏都可能受累。',
    genes: [
      ['VHL', 3],
      ['FH', 10],
      ['FLCN', 14],
      ['MET', 21],
    ],
    references: [
      [
        'Linehan WM, Srinivasan R, Schmidt LS. ',
        'The genetic basis of kidney cancer: a metabolic disease. ',
        'Nature Reviews Urology, 2010, 7: 277-285.',
      ],
    ],
  },
  黑色素瘤: {
    englishName: 'Melanoma',
    description:
      '黑色素瘤是一种由色素细胞形成的皮肤癌，在中国人中少见，多发生在手掌、脚底和指甲下。痣的形状不对称、边缘不齐、颜色不匀或近期变大时，请看皮肤科。',
    genes: [
      ['CDKN2A', 3],
      ['CDK4', 8],
      ['BAP1', 17],
    ],
    references: [
      [
        'Soura E 等. ',
        'Hereditary melanoma: update on syndromes and management. ',
        'Journal of the American Academy of Dermatology, 2016, 74: 395-407.',
      ],
    ],
  },
};
