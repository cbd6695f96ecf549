import { place } from '../place';
import type { SportItem } from './sportItem';

/** What the body can do, and what training and diet make of it. */
export const abilities: Record<string, SportItem> = {
  爆发力: {
    englishName: 'Explosive Power',
    scale: 'ability',
    description: '爆发力是肌肉在一瞬间发出最大力量的能力，短跑、跳跃和投掷都靠它。',
    tips: [
      ['力量训练', '每周两次深蹲跳或壶铃摆动，每组 6 到 8 次，组间休息充分。'],
      ['热身', '爆发性的动作之前，至少热身 10 分钟。'],
    ],
    places: [place('ACTN3', 'rs1815739', 11, 'CC CT TT')],
    article: [
      '短跑选手的基因有什么不同',
      'runner',
      'ACTN3 基因只在快肌纤维里工作。优秀的短跑选手几乎都至少有一个能工作的拷贝，但普通人中也有大约八成如此：<b>基因是入场券，训练才是比赛。</b>',
    ],
    references: [
      [
        'Yang N 等. ',
        'ACTN3 genotype is associated with human elite athletic performance. ',
        'American Journal of Human Genetics, 2003, 73: 627-631.',
      ],
    ],
  },
  耐力: {
    englishName: 'Endurance',
    scale: 'ability',
    description: '耐力是长时间坚持中等强度运动的能力，与肌肉细胞中线粒体的多少有关。',
    tips: [
      ['有氧训练', '每周三次，每次 30 分钟以上，以还能说话的速度慢跑、骑车或游泳。'],
      ['循序渐进', '每周的总量最多增加一成。'],
    ],
    places: [place('PPARGC1A', 'rs8192678', 4, 'GG AG AA')],
    article: [
      '慢下来，才跑得远',
      'hike',
      '跑步时还能完整说出一句话，说明强度正好。这样的慢跑会让肌肉长出更多的线粒体，几周后同样的速度会轻松许多。',
    ],
    references: [
      [
        'Lucia A 等. ',
        'PPARGC1A genotype (Gly482Ser) predicts exceptional endurance capacity in European men. ',
        'Journal of Applied Physiology, 2005, 99: 344-348.',
      ],
    ],
  },
  最大摄氧量: {
    englishName: 'VO₂ Max',
    scale: 'ability',
    description: '最大摄氧量是身体每分钟能够利用的氧气，是心肺能力最好的指标，约一半由遗传决定。',
    tips: [['间歇训练', '每周一次：快跑 3 分钟，慢走 3 分钟，重复 4 次。']],
    places: [place('VEGFA', 'rs2010963', 6, 'CC CG GG')],
    references: [
      [
        'Prior SJ 等. ',
        'DNA sequence variation in the promoter region of the VEGF gene impacts VEGF gene expression and maximal oxygen consumption. ',
        'American Journal of Physiology, 2006, 290: H1848-H1855.',
      ],
    ],
  },
  肌肉力量: {
    englishName: 'Muscle Strength',
    scale: 'ability',
    description: '肌肉力量帮助你搬起重物、保持姿势，也保护关节。从 30 岁起，不练习就会慢慢减少。',
    tips: [['力量训练', '每周两次练到全身的大肌群，每个动作 2 到 3 组，每组 8 到 12 次。']],
    places: [place('TRHR', 'rs16892496', 8, 'CC AC AA')],
    references: [
      [
        'Liu XG 等. ',
        'Genome-wide association and replication studies identified TRHR as an important gene for lean body mass. ',
        'American Journal of Human Genetics, 2009, 84: 418-423.',
      ],
    ],
  },
  有氧减脂: {
    englishName: 'Fat Loss by Aerobic Exercise',
    scale: 'effect',
    description:
      '同样的慢跑、游泳或骑车，有的人瘦得快，有的人瘦得慢。差别部分来自脂肪细胞对肾上腺素的反应。',
    tips: [['有氧训练', '每周 150 到 300 分钟，分散在四天以上。']],
    places: [place('ADRB2', 'rs1042713', 5, 'GG AG AA')],
    article: [
      '体重没变，脂肪却少了',
      'training',
      '开始运动的头几周，减少的脂肪常被增加的肌肉和水分抵消。用软尺量腰围，比每天称体重更能看出变化。',
    ],
    references: [
      [
        'Garenc C 等. ',
        'Effects of β2-adrenergic receptor gene variants on adiposity: the HERITAGE Family Study. ',
        'Obesity Research, 2003, 11: 612-618.',
      ],
    ],
  },
  力量减脂: {
    englishName: 'Fat Loss by Strength Training',
    scale: 'effect',
    description: '力量训练增加肌肉，使身体在休息时也多消耗能量。它减少的皮下脂肪因人而异。',
    tips: [['力量训练', '用大肌群的动作代替小动作：深蹲、硬拉、俯卧撑。']],
    places: [place('INSIG2', 'rs7566605', 2, 'GG CG CC')],
    references: [
      [
        'Orkunoglu-Suer FE 等. ',
        'INSIG2 gene polymorphism is associated with increased subcutaneous fat in women and poor response to resistance training in men. ',
        'BMC Medical Genetics, 2008, 9: 117.',
      ],
    ],
  },
  饮食控制效果: {
    englishName: 'Response to Diet',
    scale: 'effect',
    description:
      '少吃一些能减多少体重，与管理食欲的基因有关。研究发现，没有一种基因型会让饮食控制失去作用。',
    tips: [['饮食', '先减少含糖饮料和零食，主食减少三分之一，蔬菜加倍。']],
    places: [place('MTIF3', 'rs1885988', 13, 'CC CT TT')],
    references: [
      [
        'Papandonatos GD 等. ',
        'Genetic predisposition to weight loss and regain with lifestyle intervention: analyses from the Diabetes Prevention Program and the Look AHEAD randomized controlled trials. ',
        'Diabetes, 2015, 64: 4312-4321.',
      ],
    ],
  },
};
