import { place } from '../place';
import type { Trait } from './trait';

export const behaviour: Record<string, Trait> = {
  早起倾向: {
    englishName: 'Morning Person',
    description:
      '身体里有一座约 24 小时的钟，它的快慢因人而异：走得快的人早睡早起，走得慢的人越晚越精神。遗传约占一半，光照和作息决定另一半。',
    outcomes: [
      ['中间型', 48, '你的生物钟与多数人合拍，较容易适应一般的作息。'],
      ['更可能是早起的人', 30, '你的生物钟走得略快，上午的精神最好。', '把最费脑力的事放在上午。'],
      [
        '更可能是夜猫子',
        22,
        '你的生物钟走得略慢，晚上更有精神。',
        '早上多晒太阳，晚上调暗灯光，能帮你把时钟拨早一些。',
      ],
    ],
    places: [
      place('RGS16', 'rs12736689', 1, 'TC TT CC'),
      place('PER2', 'rs55694368', 2, 'TT GT TT'),
    ],
    article: [
      '怎样拨动身体里的钟',
      'owl',
      '光是最有力的信号。早晨在户外待二十分钟，睡前一小时放下手机，几天后就能感到变化。周末也不要比平时晚起超过一小时，否则周一就像倒了一次时差。',
    ],
    references: [
      [
        'Hu Y 等. ',
        'GWAS of 89,283 individuals identifies genetic variants associated with self-reporting of being a morning person. ',
        'Nature Communications, 2016, 7: 10448.',
      ],
    ],
  },
  睡眠深度: {
    englishName: 'Deep Sleep',
    description:
      '夜里最初的几小时，大脑会进入缓慢而深沉的睡眠，身体在这时修复，记忆在这时整理。深睡眠的多少与腺苷有关，它是大脑“累了”的信号。',
    outcomes: [
      ['睡眠较深', 58, '你入睡后较容易进入深睡眠，不易被吵醒。'],
      [
        '睡眠较浅',
        42,
        '你的深睡眠可能较少，夜里更容易醒来。',
        '保持卧室安静、凉爽、黑暗，下午以后不喝咖啡。',
      ],
    ],
    places: [place('ADA', 'rs73598374', 20, 'CT CC')],
    article: [
      '睡得好的四个条件',
      'sleep',
      '<ul><li>温度在 18 到 22 度之间</li><li>拉上窗帘，遮住小灯</li><li>每天在差不多的时间上床</li><li>睡不着就起来坐一会儿，困了再躺下</li></ul>',
    ],
    references: [
      [
        'Rétey JV 等. ',
        'A functional genetic variation of adenosine deaminase affects the duration and intensity of deep sleep in humans. ',
        'PNAS, 2005, 102: 15676-15681.',
      ],
    ],
  },
  冒险倾向: {
    englishName: 'Risk Tolerance',
    description:
      '愿不愿意尝试结果未知的事，与性格、年龄和经历都有关系。基因的影响由成百上千个位点组成，每一个都很小，这里看的是其中作用最明显的一个。',
    outcomes: [
      ['冒险倾向一般', 66, '做决定时，你和多数人一样会先掂量一下。'],
      [
        '更愿意尝试新事物',
        34,
        '新的地方、新的做法更容易吸引你。',
        '做重要的决定前，给自己一晚的时间。',
      ],
    ],
    places: [place('CADM2', 'rs993137', 3, 'AA AG')],
    references: [
      [
        'Karlsson Linnér R 等. ',
        'Genome-wide association analyses of risk tolerance and risky behaviors in over 1 million individuals identify hundreds of loci and shared genetic influences. ',
        'Nature Genetics, 2019, 51: 245-257.',
      ],
    ],
  },
  记忆力: {
    englishName: 'Episodic Memory',
    description:
      '情景记忆是对“何时、何地、发生了什么”的记忆。它在睡眠中巩固，随年龄缓慢下降。基因带来的差别很小，练习和睡眠的作用大得多。',
    outcomes: [
      ['记忆力一般', 61, '你的情景记忆与多数人相近。', '学完以后睡一觉，比多看一遍更有用。'],
      ['情景记忆更好', 39, '在研究中，与你基因型相同的人平均能多记住一些刚学过的内容。'],
    ],
    places: [place('WWC1', 'rs17070145', 5, 'CC CT')],
    article: [
      '记得牢的办法',
      'reading',
      '合上书，试着自己讲一遍，比反复阅读有效得多。把复习分散到第二天、第一周和一个月后，每次只要几分钟。',
    ],
    references: [
      [
        'Papassotiropoulos A 等. ',
        'Common Kibra alleles are associated with human memory performance. ',
        'Science, 2006, 314: 475-478.',
      ],
    ],
  },
  压力恢复: {
    englishName: 'Stress Recovery',
    description:
      '紧张时，身体会分泌皮质醇；事情过去以后，它应当慢慢降下来。FKBP5 影响这道“刹车”的灵敏程度。',
    outcomes: [
      ['压力后恢复较快', 57, '紧张过后，你的皮质醇较快回到平常的水平。'],
      [
        '压力后恢复较慢',
        43,
        '紧张过后，你的身体需要更多时间平静下来。',
        '给自己留出缓冲：散步、缓慢地呼吸，或和信任的人说说话。',
      ],
    ],
    places: [place('FKBP5', 'rs1360780', 6, 'CC CT')],
    article: [
      '一分钟的呼吸练习',
      'mood',
      '吸气数到四，停一停，呼气数到六。呼气比吸气长，会让心跳慢下来。重复十次，大约一分钟。如果低落或焦虑持续两周以上，请找专业的人谈一谈。',
    ],
    references: [
      [
        'Ising M 等. ',
        'Polymorphisms in the FKBP5 gene region modulate recovery from psychosocial stress in healthy controls. ',
        'European Journal of Neuroscience, 2008, 28: 389-398.',
      ],
    ],
  },
};
