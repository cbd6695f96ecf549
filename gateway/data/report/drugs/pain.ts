import { place } from '../place';
import type { Drug } from './drug';

export const pain: Record<string, Drug> = {
  布洛芬: {
    englishName: 'Ibuprofen',
    description: '布洛芬退热、止痛、消炎，是家中常备的药物。它主要由 CYP2C9 代谢。',
    dose: -1,
    reason: '你代谢布洛芬较慢，药物在体内停留的时间较长。',
    advice: '使用最小的有效剂量，连续服用不超过三天，饭后服用。',
    places: [place('CYP2C9', 'rs1057910', 10, 'AA AC CC')],
    sideEffect: '<p>长期或大量服用时，你出现胃痛和胃出血的可能较高。</p>',
    brands: ['布洛芬缓释胶囊', '布洛芬混悬液', '复方布洛芬片'],
    pharmacokinetics: '<p>服用后一到两小时作用最强，在体内减少一半需要两小时左右。</p>',
    forDiseases: '<p>发热、头痛、牙痛、痛经、关节痛。</p>',
    adverseReactions: '<p>胃部不适、反酸，少数人会出现皮疹。</p>',
    interaction: '<p>不要与阿司匹林等其他消炎止痛药同时服用。</p>',
    article: [
      '退烧药怎么选',
      'medicine',
      '布洛芬和对乙酰氨基酚都有效，选一种就好，不要交替或同时服用。许多感冒药里已经含有其中一种，服用前请看清成分。体温在 38.5 度以下、精神尚好时，休息和喝水就够了。',
    ],
    references: [
      [
        'Theken KN 等. ',
        'Clinical Pharmacogenetics Implementation Consortium guideline (CPIC) for CYP2C9 and nonsteroidal anti-inflammatory drugs. ',
        'Clinical Pharmacology & Therapeutics, 2020, 108: 191-200.',
      ],
    ],
  },
  可待因: {
    englishName: 'Codeine',
    description:
      '可待因止咳、止痛，它要在体内由 CYP2D6 转化为吗啡才能起效。转化得太慢没有效果，太快则有危险。',
    dose: -2,
    reason: '你转化可待因的速度与常人不同，效果和安全都难以预料。',
    advice: '请医生选择不经 CYP2D6 代谢的止痛药。哺乳期和 18 岁以下请不要使用。',
    places: [place('CYP2D6', 'rs1065852', 22, 'GG AG AA')],
    sideEffect: '<p>可能出现嗜睡、呼吸变慢。发现叫不醒或呼吸微弱时，请立即拨打 120。</p>',
    brands: ['磷酸可待因片', '复方磷酸可待因溶液'],
    pharmacokinetics: '<p>约一成转化为吗啡，服用后一小时左右作用最强。</p>',
    forDiseases: '<p>中度疼痛、剧烈的干咳。</p>',
    adverseReactions: '<p>便秘、恶心、嗜睡，长期使用会成瘾。</p>',
    interaction: '<p>服药期间不能喝酒，也不要与安眠药同用。</p>',
    references: [
      [
        'Crews KR 等. ',
        'Clinical Pharmacogenetics Implementation Consortium guideline for CYP2D6, OPRM1, and COMT genotypes and select opioid therapy. ',
        'Clinical Pharmacology & Therapeutics, 2021, 110: 888-896.',
      ],
    ],
  },
  塞来昔布: {
    englishName: 'Celecoxib',
    description: '塞来昔布减轻关节的疼痛和肿胀，对胃的刺激比同类药物小。它主要由 CYP2C9 代谢。',
    dose: -1,
    reason: '你代谢塞来昔布较慢，血液中的浓度可能较高。',
    advice: '建议从常规剂量的一半开始，由医生根据效果调整。',
    places: [place('CYP2C9', 'rs1057910', 10, 'AA AC CC')],
    brands: ['塞来昔布胶囊'],
    pharmacokinetics: '<p>服用后三小时作用最强，在体内减少一半需要 11 小时。</p>',
    forDiseases: '<p>骨关节炎、类风湿关节炎、急性疼痛。</p>',
    adverseReactions: '<p>腹痛、水肿、血压升高。</p>',
    interaction: '<p>氟康唑会使它的浓度升高。对磺胺过敏的人不能使用。</p>',
    article: [
      '膝盖疼，还能运动吗',
      'hike',
      '能，而且应该。游泳、骑车和直腿抬高能增强大腿的肌肉，替膝盖分担力量。少爬楼梯、少深蹲；体重每减一公斤，走路时膝盖就少受四公斤的压力。',
    ],
    references: [
      [
        'Theken KN 等. ',
        'Clinical Pharmacogenetics Implementation Consortium guideline (CPIC) for CYP2C9 and nonsteroidal anti-inflammatory drugs. ',
        'Clinical Pharmacology & Therapeutics, 2020, 108: 191-200.',
      ],
    ],
  },
  对乙酰氨基酚: {
    englishName: 'Paracetamol',
    description: '对乙酰氨基酚退热、止痛，按量服用时很安全。过量会严重损伤肝脏。',
    dose: -1,
    reason: '你解除它的毒性较慢，对过量更敏感。',
    advice: '每次不超过 0.5 克，一天不超过 2 克，不要同时吃几种感冒药。',
    places: [place('UGT1A6', 'rs8330', 2, 'GG CG CC')],
    brands: ['对乙酰氨基酚片', '氨酚伪麻美芬片', '复方氨酚烷胺片'],
    pharmacokinetics: '<p>服用后半小时到两小时作用最强，主要由肝脏代谢。</p>',
    forDiseases: '<p>发热、头痛、肌肉痛、普通感冒。</p>',
    adverseReactions: '<p>很少见，偶有皮疹。过量时损伤肝脏。</p>',
    interaction: '<p>服药期间不要喝酒。</p>',
    references: [
      [
        'Court MH 等. ',
        'The UDP-glucuronosyltransferase (UGT) 1A polymorphism c.2042C>G (rs8330) is associated with increased human liver acetaminophen glucuronidation. ',
        'Journal of Pharmacology and Experimental Therapeutics, 2013, 345: 297-307.',
      ],
    ],
  },
};
