import { allelesAt, copiesAt, diseaseRisk, diseases, likelihoodRatio } from './diseaseRisks';
import type { Disease, Locus } from './diseases/disease';
import { geneFunctions } from './genes';
import { type ReportItem, reportItems } from './items';
import { describeReferences } from './place';

const paragraphs = (texts: string[]) =>
  `<ul>${texts.map((text) => `<li>${text}</li>`).join('')}</ul>`;

const toGene = (barcode: string, place: Locus) => {
  const copies = copiesAt(barcode, place);
  return {
    gene: place.gene,
    locus: place.locus,
    chromosome: place.chromosome,
    type: allelesAt(barcode, place),
    result: copies > (place.frequency > 0.5 ? 1 : 0),
    mutationGeneType: place.riskAllele,
    normalGeneType: place.normalAllele,
    knowledge: {
      chromosome: String(place.chromosome),
      description: geneFunctions[place.gene],
    },
    additionField: [
      { name: '基因功能', value: geneFunctions[place.gene] },
      {
        name: '研究发现',
        value: `每携带一个 ${place.riskAllele}，患病的可能约为不携带者的 <b>${place.oddsRatio.toFixed(2)}</b> 倍。约 ${Math.round((1 - (1 - place.frequency) ** 2) * 100)}% 的中国人至少携带一个。`,
      },
    ],
  };
};

const ratio = (value: number) => ({
  value: value.toFixed(2),
  confidence: `${(value * 0.91).toFixed(2)}-${(value * 1.1).toFixed(2)}`,
});

const genotypes = (place: Locus) =>
  [0, 1, 2].map((count) => {
    const lr = ratio(likelihoodRatio(place, count));
    const or = count ? ratio(place.oddsRatio ** count) : { value: '1.00', confidence: '参照' };
    return {
      count,
      geneType: place.riskAllele.repeat(count) + place.normalAllele.repeat(2 - count),
      lr: lr.value,
      lrConfidence: lr.confidence,
      or: or.value,
      orConfidence: or.confidence,
    };
  });

const ratios = ({ loci }: Disease) => ({
  explain:
    '<p>我们先查出你在每个位点上的基因型，再用大规模人群研究得到的数值，算出它使患病的可能增加或减少了多少。各个位点的 LR 相乘，就是你的遗传风险倍数。</p>',
  lrAndOrExplain: {
    lrName: '似然比（LR）',
    lrExplain:
      '某种基因型的人与人群平均水平相比，患病可能的倍数。大于 1 表示高于平均，小于 1 表示低于平均。',
    orName: '比值比（OR）',
    orExplain: '某种基因型的人与未检测到风险位点的人相比，患病可能的倍数。',
  },
  lrAndOrResults: loci.map((place) => ({
    gene: place.gene,
    locus: place.locus,
    varianceResult: genotypes(place),
  })),
});

export const conclusions = {
  偏高: '遗传风险偏高',
  略高: '遗传风险略高',
  平均: '遗传风险与平均水平相近',
  偏低: '遗传风险偏低',
};

const related = (name: string) => {
  const item = reportItems.find((one) => one.name === name);
  if (!item) throw new Error(`没有名为“${name}”的项目`);
  return { name, module: item.module, relatedId: item.id };
};

/** Everything that a report says about a disease. */
export const diseaseRecord = (barcode: string, { name }: ReportItem) => {
  const disease = diseases[name];
  const { multiple, level } = diseaseRisk(barcode, name);
  const genes = disease.loci
    .map((place) => toGene(barcode, place))
    .sort((one, other) => Number(other.result) - Number(one.result));
  const isRaised = level === '偏高' || level === '略高';
  const raised = genes.filter(({ result }) => result).length;
  const common = {
    chineseName: name,
    name: disease.englishName,
    description: disease.description,
    resultDescription: conclusions[level],
    lowAge: disease.ages[0],
    highAge: disease.ages[1],
    heritabilityMin: disease.heritability[0],
    heritabilityMax: disease.heritability[1],
    mutationAdvice: raised
      ? `${genes.length} 个位点中，有 ${raised} 个带有遗传风险`
      : '没有检测到带有风险的位点',
    resultAdvice: `你的${conclusions[level]}，${isRaised ? disease.advice : '保持现在的好习惯即可'}`,
    genes,
    reference: describeReferences(disease.references),
  };
  if (disease.isOlder) {
    return {
      ...common,
      multiple: { myself: multiple },
      probability: { avg: disease.prevalence },
      impactFactors: disease.factors.map(([title]) => title),
      clinical: paragraphs(disease.symptoms),
      diagnose:
        '<p>医生会根据症状和体格检查作出诊断，必要时再做化验或影像检查。基因检测不能代替诊断。</p>',
      organ: disease.description,
      researchActuality:
        '<p>已经发现了多个相关的位点，但它们只能解释一部分遗传度。随着参与研究的人数增加，结果会继续完善。</p>',
      researchStar: 2,
    };
  }
  return {
    ...common,
    result: multiple,
    avgRisk: disease.prevalence,
    factor: disease.factors.map(([title, content, ...names], index) => ({
      index: index + 1,
      title,
      content,
      relatedItems: names.map(related),
    })),
    earlySymptom: paragraphs(disease.symptoms),
    selfTestMethod: disease.selfTest,
    algorithmType: 1,
    lrAndOrResult: ratios(disease),
    questionnaire: { id: 'family-history', status: 1 },
    researchMethod:
      '位点选自在东亚人群中重复验证过的全基因组关联研究。平均水平来自中国人群的流行病学调查，你的倍数由各位点的效应合并得出，没有计入年龄、生活方式和家族史。',
  };
};
