import { place } from '../place';
import type { Drug } from './drug';

export const heart: Record<string, Drug> = {
  华法林: {
    englishName: 'Warfarin',
    description:
      '华法林减慢血液凝固，用来预防血栓。它的有效剂量因人而异，最多能差十倍，基因、年龄和饮食都有影响，所以用药期间要定期验血。',
    dose: -1,
    reason: '你对华法林较敏感，较小的剂量就能达到效果。',
    advice: '告诉医生你的检测结果，从较低的剂量开始，并按时检查凝血指标（INR）。',
    places: [
      place('VKORC1', 'rs9923231', 16, 'CT TT'),
      place('CYP2C9', 'rs1057910', 10, 'AA AC CC'),
    ],
    sideEffect:
      '<p>按常规剂量服用时，你出血的可能较高。出现牙龈出血、皮肤瘀斑、黑便或血尿时，请立即就医。</p>',
    brands: ['华法林钠片'],
    pharmacokinetics: '<p>口服后吸收完全，约两到三天起效，在体内减少一半需要 36 到 42 小时。</p>',
    forDiseases: '<p>心房颤动、静脉血栓、肺栓塞，以及人工心脏瓣膜手术以后。</p>',
    adverseReactions: '<p>出血是最主要的不良反应。少数人会脱发或起皮疹。</p>',
    interaction:
      '<p>阿司匹林、许多抗生素会增强它的作用。菠菜、猕猴桃等富含维生素 K 的食物会减弱它，吃的量请保持稳定。</p>',
    article: [
      '吃华法林，要戒绿叶菜吗',
      'medicine',
      '不用戒，重要的是每天吃得差不多。突然多吃或少吃，凝血指标就会波动。换药、拔牙或手术之前，请先告诉医生你在服用华法林。',
    ],
    references: [
      [
        'Johnson JA 等. ',
        'Clinical Pharmacogenetics Implementation Consortium (CPIC) guideline for pharmacogenetics-guided warfarin dosing: 2017 update. ',
        'Clinical Pharmacology & Therapeutics, 2017, 102: 397-404.',
      ],
      [
        'Yuan HY 等. ',
        'A novel functional VKORC1 promoter polymorphism is associated with inter-individual and inter-ethnic differences in warfarin sensitivity. ',
        'Human Molecular Genetics, 2005, 14: 1745-1751.',
      ],
    ],
  },
  氯吡格雷: {
    englishName: 'Clopidogrel',
    description:
      '氯吡格雷防止血小板聚集，常在放置心脏支架后服用。它进入体内后要先经 CYP2C19 活化才能起作用，而中国人中约有六成的人这种酶活性降低。',
    dose: -2,
    reason: '你活化氯吡格雷的能力较弱，服用后保护作用可能不足。',
    advice: '不要自行停药。请把结果告诉心内科医生，由他决定是否换用其他抗血小板药。',
    places: [
      place('CYP2C19', 'rs4244285', 10, 'GG AG AA'),
      place('CYP2C19', 'rs4986893', 10, 'GG AG AA'),
    ],
    brands: ['硫酸氢氯吡格雷片'],
    pharmacokinetics: '<p>约 15% 在肝脏中转化为活性成分，服药后两小时开始起效。</p>',
    forDiseases: '<p>冠心病支架术后、近期发生的心肌梗死和缺血性脑卒中。</p>',
    adverseReactions: '<p>出血、胃部不适、皮疹。</p>',
    interaction: '<p>奥美拉唑会减弱它的作用，需要护胃时请医生选择其他药物。</p>',
    article: [
      '装了支架，药不能随便停',
      'heart',
      '支架刚放入时，表面容易形成血栓。抗血小板药一般要按时服用一年左右，提前停药是最危险的。忘了一次，想起来时补上即可，不要一次吃两份。',
    ],
    references: [
      [
        'Lee CR 等. ',
        'Clinical Pharmacogenetics Implementation Consortium guideline for CYP2C19 genotype and clopidogrel therapy: 2022 update. ',
        'Clinical Pharmacology & Therapeutics, 2022, 112: 959-967.',
      ],
    ],
  },
  辛伐他汀: {
    englishName: 'Simvastatin',
    description:
      '辛伐他汀降低胆固醇，减少心肌梗死和脑卒中。多数人能很好地耐受，少数人会出现肌肉酸痛，这与肝脏吸收它的快慢有关。',
    dose: -1,
    reason: '你的肝脏吸收辛伐他汀较慢，血液中的浓度容易偏高。',
    advice: '建议使用较低的剂量，或请医生考虑换用其他他汀类药物。',
    places: [place('SLCO1B1', 'rs4149056', 12, 'TT CT CC')],
    sideEffect:
      '<p>你服用大剂量时，肌肉受损的可能高于常人。出现说不清原因的肌肉酸痛、无力或深色尿时，请停药并尽快就医。</p>',
    brands: ['辛伐他汀片', '依折麦布辛伐他汀片'],
    pharmacokinetics: '<p>胆固醇在夜间合成最多，所以晚上服用。主要由肝脏代谢。</p>',
    forDiseases: '<p>高胆固醇血症、冠心病。</p>',
    adverseReactions: '<p>肌肉酸痛、转氨酶升高、便秘。</p>',
    interaction: '<p>服药期间不要喝大量西柚汁，也不要与克拉霉素同时服用。</p>',
    references: [
      [
        'SEARCH Collaborative Group. ',
        'SLCO1B1 variants and statin-induced myopathy: a genomewide study. ',
        'New England Journal of Medicine, 2008, 359: 789-799.',
      ],
    ],
  },
  美托洛尔: {
    englishName: 'Metoprolol',
    description: '美托洛尔让心跳慢下来，从而降低血压、减轻心脏的负担。它主要由 CYP2D6 代谢。',
    dose: -1,
    reason: '你代谢美托洛尔较慢，同样的剂量作用更强、更久。',
    advice: '从小剂量开始，每天测一次心率。低于每分钟 55 次时请联系医生。',
    places: [place('CYP2D6', 'rs1065852', 22, 'GG AG AA')],
    sideEffect: '<p>你更容易出现心跳过慢、头晕和乏力。请缓慢地起身，也不要突然停药。</p>',
    brands: ['酒石酸美托洛尔片', '琥珀酸美托洛尔缓释片'],
    pharmacokinetics: '<p>口服一到两小时后作用最强，在体内减少一半需要三到七小时。</p>',
    forDiseases: '<p>高血压、心绞痛、心律失常、慢性心力衰竭。</p>',
    adverseReactions: '<p>疲倦、头晕、手脚发凉。</p>',
    interaction: '<p>帕罗西汀、氟西汀会使它的浓度升高。</p>',
    article: [
      '在家怎样量血压',
      'heart',
      '坐下休息五分钟，手臂与心脏同高，量两次取平均。早晨起床后和晚上睡觉前各一次，记下来带给医生看。',
    ],
    references: [
      [
        'Rau T 等. ',
        'Impact of the CYP2D6 genotype on the clinical effects of metoprolol: a prospective longitudinal study. ',
        'Clinical Pharmacology & Therapeutics, 2009, 85: 269-272.',
      ],
    ],
  },
  卡托普利: {
    englishName: 'Captopril',
    description:
      '卡托普利抑制血管紧张素的形成，使血管放松、血压下降。降压的效果与 ACE 基因的类型有一定关系。',
    dose: 1,
    reason: '你体内血管紧张素转换酶的活性较高，常规剂量的降压效果可能不足。',
    advice: '先按常规剂量服用并记录血压。效果不足时，由医生决定加量还是换药。',
    places: [place('ACE', 'rs4343', 17, 'AA AG GG')],
    brands: ['卡托普利片'],
    pharmacokinetics: '<p>饭前一小时服用吸收较好，15 分钟内起效，作用维持 6 到 12 小时。</p>',
    forDiseases: '<p>高血压、心力衰竭。</p>',
    adverseReactions: '<p>干咳、皮疹、味觉减退。</p>',
    interaction: '<p>与补钾药同用时血钾容易升高。怀孕期间不能使用。</p>',
    references: [
      [
        'Rigat B 等. ',
        'An insertion/deletion polymorphism in the angiotensin I-converting enzyme gene accounting for half the variance of serum enzyme levels. ',
        'Journal of Clinical Investigation, 1990, 86: 1343-1346.',
      ],
    ],
  },
};
