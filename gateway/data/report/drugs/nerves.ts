import { place } from '../place';
import type { Drug } from './drug';

export const nerves: Record<string, Drug> = {
  西酞普兰: {
    englishName: 'Citalopram',
    description: '西酞普兰改善低落和焦虑，一般服用两到四周后见效。它主要由 CYP2C19 代谢。',
    dose: -1,
    reason: '你代谢西酞普兰较慢，血液中的浓度可能较高。',
    advice: '建议每天不超过 20 毫克，由医生逐步调整。不要自行停药。',
    places: [place('CYP2C19', 'rs4244285', 10, 'GG AG AA')],
    brands: ['氢溴酸西酞普兰片'],
    pharmacokinetics: '<p>每天服用一次，一到两周后浓度稳定。</p>',
    forDiseases: '<p>抑郁症、惊恐障碍。</p>',
    adverseReactions: '<p>恶心、口干、出汗，多在两周内减轻。</p>',
    interaction: '<p>奥美拉唑会使它的浓度升高。</p>',
    article: [
      '情绪低落，什么时候看医生',
      'mood',
      '如果两周以来几乎每天都提不起兴趣，睡不好、吃不下，请去看精神科或心理科。这和看感冒一样平常。如果有伤害自己的念头，请马上告诉身边的人，或拨打心理援助热线 12356。',
    ],
    references: [
      [
        'Bousman CA 等. ',
        'Clinical Pharmacogenetics Implementation Consortium (CPIC) guideline for CYP2D6, CYP2C19, CYP2B6, SLC6A4, and HTR2A genotypes and serotonin reuptake inhibitor antidepressants. ',
        'Clinical Pharmacology & Therapeutics, 2023, 114: 51-68.',
      ],
    ],
  },
  卡马西平: {
    englishName: 'Carbamazepine',
    description:
      '卡马西平治疗癫痫和三叉神经痛。携带某种 HLA 类型的人服用后，可能发生罕见而严重的皮肤反应，东亚人应当先检测再用药。',
    dose: -2,
    reason: '你可能携带与严重皮肤反应有关的 HLA 类型。',
    advice:
      '请不要开始服用，并让医生选择其他药物。已经安全服用一年以上的人，请和医生讨论后再决定。',
    places: [place('HLA-B', 'rs3909184', 6, 'CC CG GG')],
    sideEffect:
      '<p>严重的皮肤反应多在用药后两个月内出现。发热、眼睛发红、口腔溃烂或皮肤起水疱时，请立即停药并去急诊。</p>',
    brands: ['卡马西平片'],
    pharmacokinetics: '<p>开始几周会加快自身的代谢，所以剂量需要调整。</p>',
    forDiseases: '<p>癫痫、三叉神经痛、双相情感障碍。</p>',
    adverseReactions: '<p>头晕、嗜睡、皮疹、血钠降低。</p>',
    interaction: '<p>会减弱避孕药、华法林等许多药物的作用。</p>',
    references: [
      [
        'Chung WH 等. ',
        'Medical genetics: a marker for Stevens-Johnson syndrome. ',
        'Nature, 2004, 428: 486.',
      ],
    ],
  },
  苯妥英钠: {
    englishName: 'Phenytoin',
    description: '苯妥英钠控制癫痫发作。有效和过量之间的距离很小，需要监测血药浓度。',
    dose: -1,
    reason: '你代谢苯妥英钠较慢，常规剂量容易过量。',
    advice: '建议减少维持剂量，并在一到两周后检查血药浓度。',
    places: [place('CYP2C9', 'rs1057910', 10, 'AA AC CC')],
    sideEffect: '<p>浓度过高时会走路不稳、眼球震颤、说话含糊。出现这些情况请尽快就医。</p>',
    brands: ['苯妥英钠片'],
    pharmacokinetics: '<p>剂量稍有增加，浓度就可能大幅上升。</p>',
    forDiseases: '<p>癫痫、某些心律失常。</p>',
    adverseReactions: '<p>牙龈增生、头晕、毛发增多。</p>',
    interaction: '<p>与多种药物相互影响，增减任何药物前请先询问医生。</p>',
    references: [
      [
        'Karnes JH 等. ',
        'Clinical Pharmacogenetics Implementation Consortium (CPIC) guideline for CYP2C9 and HLA-B genotypes and phenytoin dosing: 2020 update. ',
        'Clinical Pharmacology & Therapeutics, 2021, 109: 302-309.',
      ],
    ],
  },
  地西泮: {
    englishName: 'Diazepam',
    description: '地西泮缓解焦虑、帮助入睡，也能放松肌肉。它只适合短期使用。',
    dose: -1,
    reason: '你代谢地西泮较慢，第二天仍可能昏沉。',
    advice: '使用较小的剂量，服药后第二天上午不要开车。',
    places: [place('CYP2C19', 'rs4244285', 10, 'GG AG AA')],
    brands: ['地西泮片'],
    pharmacokinetics: '<p>起效快，但在体内减少一半需要 20 到 70 小时。</p>',
    forDiseases: '<p>焦虑、失眠、肌肉痉挛。</p>',
    adverseReactions: '<p>嗜睡、乏力、记忆减退，长期使用会依赖。</p>',
    interaction: '<p>不能与酒精同用。</p>',
    article: [
      '睡不着，先试试这些',
      'sleep',
      '固定的起床时间比早早上床更重要。躺了二十分钟还清醒，就起来看几页书，困了再回去。每周三次以上睡不好、持续三个月，请看睡眠门诊；认知行为治疗的效果比药物更持久。',
    ],
    references: [
      [
        'Qin XP 等. ',
        'Effect of the gene dosage of CYP2C19 on diazepam metabolism in Chinese subjects. ',
        'Clinical Pharmacology & Therapeutics, 1999, 66: 642-646.',
      ],
    ],
  },
};
