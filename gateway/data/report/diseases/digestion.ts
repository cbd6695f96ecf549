import { type Disease, locus } from './disease';

export const digestion: Record<string, Disease> = {
  胃溃疡: {
    englishName: 'Gastric Ulcer',
    description:
      '胃溃疡是胃黏膜被胃酸侵蚀形成的破损。最常见的两个原因是幽门螺旋杆菌感染和长期服用止痛药，它们都可以避免或治疗，所以绝大多数胃溃疡能够治愈。',
    prevalence: 4.1,
    ages: [40, 65],
    heritability: [20, 40],
    advice: '查一次幽门螺旋杆菌，止痛药不要空腹吃',
    loci: [
      locus('PSCA', 'rs2294008', 8, ['C', 'T'], 0.73, 1.28),
      locus('ABO', 'rs505922', 9, ['T', 'C'], 0.55, 1.14),
    ],
    factors: [
      ['幽门螺旋杆菌', '约四成中国人携带它。吹一口气就能检查，服药两周左右大多能够根除。'],
      [
        '止痛药',
        '布洛芬、阿司匹林等药物会削弱胃黏膜的保护，需要长期服用时请先咨询医生。',
        '布洛芬',
      ],
      ['吸烟和饮酒', '它们使溃疡更难愈合，也更容易复发。', '酒精代谢'],
    ],
    symptoms: ['上腹部隐痛或烧灼感，多在饭后出现', '反酸、嗳气、恶心', '黑便或呕血时请立即就医'],
    references: [
      [
        'Tanikawa C 等. ',
        'A genome-wide association study identifies two susceptibility loci for duodenal ulcer in the Japanese population. ',
        'Nature Genetics, 2012, 44: 430-434.',
      ],
    ],
  },
  溃疡性结肠炎: {
    englishName: 'Ulcerative Colitis',
    description:
      '溃疡性结肠炎是大肠黏膜的慢性炎症，时好时坏，常在青壮年时期开始。它还不能根治，但现在的药物能让大多数人长期没有症状，正常工作和生活。',
    prevalence: 0.01,
    ages: [20, 49],
    heritability: [20, 30],
    advice: '腹泻带血超过一周，请到消化科检查',
    loci: [
      locus('FCGR2A', 'rs1801274', 1, ['A', 'G'], 0.7, 1.42),
      locus('IL10', 'rs3024505', 1, ['A', 'G'], 0.04, 1.4),
    ],
    factors: [
      ['肠道感染', '一些人在严重的肠胃炎之后第一次发病。'],
      ['饮食', '蔬菜水果吃得少、加工食品吃得多的人更容易患病。', '膳食纤维'],
      ['压力', '压力不是病因，但会使症状加重。', '压力恢复'],
    ],
    symptoms: ['反复腹泻，大便带血或黏液', '下腹疼痛，便后缓解', '体重下降、疲劳'],
    references: [
      [
        'Asano K 等. ',
        'A genome-wide association study identifies three new susceptibility loci for ulcerative colitis in the Japanese population. ',
        'Nature Genetics, 2009, 41: 1325-1329.',
      ],
    ],
  },
  胆结石: {
    englishName: 'Gallstones',
    description:
      '胆结石是胆汁中的胆固醇等成分凝结成的小石头。大多数人一生都没有感觉，只在体检时偶然发现，这时通常不需要治疗；结石堵住胆管时才会引起疼痛。',
    prevalence: 8.1,
    ages: [40, 70],
    heritability: [25, 30],
    advice: '按时吃早餐，减重不要太快',
    loci: [
      locus('ABCG8', 'rs11887534', 2, ['C', 'G'], 0.03, 2.0),
      locus('UGT1A1', 'rs6742078', 2, ['T', 'G'], 0.13, 1.25),
    ],
    factors: [
      ['不吃早餐', '胆汁在胆囊里停留过久，容易形成结晶。'],
      ['肥胖或快速减重', '每周减重以 0.5 到 1 公斤为宜。', '肥胖'],
      ['膳食纤维不足', '蔬菜、豆类和全谷物有助于胆固醇的排出。', '膳食纤维'],
    ],
    symptoms: ['饱餐或吃油腻食物后右上腹疼痛', '疼痛可以放射到右肩', '发热或皮肤发黄时请立即就医'],
    references: [
      [
        'Buch S 等. ',
        'A genome-wide association scan identifies the hepatic cholesterol transporter ABCG8 as a susceptibility factor for human gallstone disease. ',
        'Nature Genetics, 2007, 39: 995-999.',
      ],
    ],
  },
  非酒精性脂肪肝: {
    englishName: 'Non-Alcoholic Fatty Liver Disease',
    description:
      '不怎么喝酒的人也会得脂肪肝：多余的热量变成脂肪，存在了肝脏里。它早期完全可以逆转，体重减轻 7% 到 10%，肝脏里的脂肪和炎症就会明显减少。长期不管，少数人会发展成肝纤维化。',
    prevalence: 29.2,
    ages: [30, 60],
    heritability: [20, 70],
    advice: '减去 7% 的体重，一年后复查肝脏',
    loci: [
      locus('PNPLA3', 'rs738409', 22, ['G', 'C'], 0.35, 1.75),
      locus('TM6SF2', 'rs58542926', 19, ['T', 'C'], 0.07, 1.5),
      locus('GCKR', 'rs1260326', 2, ['T', 'C'], 0.49, 1.2),
    ],
    factors: [
      ['超重', '减重是目前最有效的治疗，快慢适度、能坚持住最重要。', '肥胖', '饮食控制效果'],
      ['含糖饮料', '果糖在肝脏里很容易变成脂肪。', '甜味偏好'],
      ['久坐', '即使体重没有变化，规律运动也能减少肝脏里的脂肪。', '有氧减脂'],
    ],
    symptoms: ['大多没有症状', '有人感到乏力、右上腹胀'],
    selfTest:
      '<p>腹部超声就能发现脂肪肝。超重、血脂或血糖偏高的人建议每年检查一次，并查肝功能。</p>',
    references: [
      [
        'Romeo S 等. ',
        'Genetic variation in PNPLA3 confers susceptibility to nonalcoholic fatty liver disease. ',
        'Nature Genetics, 2008, 40: 1461-1465.',
      ],
    ],
  },
};
