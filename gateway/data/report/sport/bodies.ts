import { place } from '../place';
import type { SportItem } from './sportItem';

/** How the body takes food, strain and rest. */
export const bodies: Record<string, SportItem> = {
  碳水化合物代谢: {
    englishName: 'Carbohydrate Metabolism',
    scale: 'speed',
    description: '米饭、面食和糖分解为葡萄糖。代谢较慢的人，吃同样的主食血糖升得更高。',
    tips: [['饮食', '用杂粮代替一半的精米白面，先吃菜和肉，再吃主食。']],
    places: [place('GIPR', 'rs2287019', 19, 'TT CT CC')],
    references: [
      [
        'Qi Q 等. ',
        'Weight-loss diets modify glucose-dependent insulinotropic polypeptide receptor rs2287019 genotype effects on changes in body weight, fasting glucose, and insulin resistance. ',
        'American Journal of Clinical Nutrition, 2012, 95: 506-513.',
      ],
    ],
  },
  脂肪代谢: {
    englishName: 'Fat Metabolism',
    scale: 'speed',
    description: '脂肪是耐力运动的主要燃料。代谢较慢的人，多余的脂肪更容易储存下来。',
    tips: [['饮食', '用植物油、鱼和坚果代替肥肉和油炸食品。']],
    places: [place('PPARG', 'rs1801282', 3, 'CG CC')],
    references: [
      [
        'Memisoglu A 等. ',
        'Interaction between a peroxisome proliferator-activated receptor γ gene polymorphism and dietary fat intake in relation to body mass. ',
        'Human Molecular Genetics, 2003, 12: 2923-2929.',
      ],
    ],
  },
  蛋白质代谢: {
    englishName: 'Protein Metabolism',
    scale: 'speed',
    description: '蛋白质修复运动后的肌肉，也最能带来饱腹感。',
    tips: [['饮食', '每餐一份手掌大小的鱼、肉、蛋或豆制品，运动后一小时内吃最好。']],
    places: [place('FTO', 'rs1558902', 16, 'TT AT AA')],
    references: [
      [
        'Zhang X 等. ',
        'FTO genotype and 2-year change in body composition and fat distribution in response to weight-loss diets: the POUNDS LOST Trial. ',
        'Diabetes, 2012, 61: 3005-3011.',
      ],
    ],
  },
  肩袖损伤: {
    englishName: 'Rotator Cuff Injury',
    scale: 'risk',
    description: '肩袖是包住肩关节的四块肌肉的肌腱。游泳、羽毛球等反复抬臂的运动容易使它受伤。',
    tips: [['预防', '用弹力带练习手臂外旋，每周两次；肩部疼痛时停止过头的动作。']],
    places: [
      place('SAP30BP', 'rs820218', 17, 'GG AG AA'),
      place('SASH1', 'rs12527089', 6, 'CC CT TT'),
    ],
    references: [
      [
        'Tashjian RZ 等. ',
        'Genome-wide association study for rotator cuff tears identifies two significant single-nucleotide polymorphisms. ',
        'Journal of Shoulder and Elbow Surgery, 2016, 25: 174-179.',
      ],
    ],
  },
  韧带损伤: {
    englishName: 'Ligament Injury',
    scale: 'risk',
    description: '韧带把骨头连在一起。篮球和足球中的急停、转身最容易伤到膝关节的前交叉韧带。',
    tips: [['预防', '练习单腿站立和落地缓冲，让膝盖始终对着脚尖。']],
    places: [place('COL1A1', 'rs1800012', 17, 'GG GT TT')],
    article: [
      '学会落地，膝盖少受伤',
      'doctor',
      '落地时屈膝屈髋、前脚掌先着地，膝盖不要向内扣。每次训练前做 10 分钟这样的练习，能减少约一半的前交叉韧带损伤。',
    ],
    references: [
      [
        'Khoschnau S 等. ',
        'Type I collagen α1 Sp1 polymorphism and the risk of cruciate ligament ruptures or shoulder dislocations. ',
        'American Journal of Sports Medicine, 2008, 36: 2432-2436.',
      ],
    ],
  },
  跟腱损伤: {
    englishName: 'Achilles Tendon Injury',
    scale: 'risk',
    description: '跟腱连接小腿和脚跟，跑步时要承受体重的数倍。突然增加跑量最容易使它发炎。',
    tips: [['预防', '每周练习三次提踵，慢慢放下；跑量每周最多增加一成。']],
    places: [place('COL5A1', 'rs12722', 9, 'CC CT TT')],
    references: [
      [
        'Mokone GG 等. ',
        'The COL5A1 gene and Achilles tendon pathology. ',
        'Scandinavian Journal of Medicine and Science in Sports, 2006, 16: 19-26.',
      ],
    ],
  },
  运动积极性: {
    englishName: 'Motivation to Exercise',
    scale: 'degree',
    description: '运动后心情变好的程度因人而异。感受到的快乐越多，就越容易坚持。',
    tips: [['坚持', '和朋友约好时间，或者把运动放在每天固定的时候。']],
    places: [place('PAPSS2', 'rs10887741', 10, 'TT CT CC')],
    article: [
      '怎样让运动成为习惯',
      'mood',
      '从小得不会失败的目标开始：每天走 10 分钟。平均坚持两个月左右，不去反而会觉得少了什么。',
    ],
    references: [
      [
        'De Moor MH 等. ',
        'Genome-wide association study of exercise behavior in Dutch and American adults. ',
        'Medicine and Science in Sports and Exercise, 2009, 41: 1887-1895.',
      ],
    ],
  },
  肌肉恢复: {
    englishName: 'Muscle Recovery',
    scale: 'ability',
    description: '运动使肌肉纤维出现微小的损伤，修复之后会变得更强。修复的快慢与炎症反应有关。',
    tips: [['休息', '同一块肌肉练过之后休息 48 小时，睡眠保证 7 小时以上。']],
    places: [place('IL6', 'rs1800795', 7, 'GG CG CC')],
    references: [
      [
        'Yamin C 等. ',
        'IL6 (-174) and TNFA (-308) promoter polymorphisms are associated with systemic creatine kinase response to eccentric exercise. ',
        'European Journal of Applied Physiology, 2008, 104: 579-586.',
      ],
    ],
  },
};
