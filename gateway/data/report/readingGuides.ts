import { scene, type Topic } from '../pictures';

interface Guide {
  picture: Topic;
  /** Question and answer in turn. */
  parts: [question: string, answer: string][];
}

const guides: Record<string, Guide> = {
  disease: {
    picture: 'doctor',
    parts: [
      [
        '风险倍数是什么意思？',
        '它把你的遗传风险与中国人的平均水平相比。1.5 倍表示：仅从基因看，你患病的可能是平均水平的一倍半。',
      ],
      [
        '风险偏高就会得病吗？',
        '不会。常见疾病由许多基因和生活方式共同决定。平均患病率为 5% 时，1.5 倍也只是 7.5%，也就是一百人中约有七到八人。',
      ],
      [
        '风险偏低就可以放心吗？',
        '也不能完全放心。吸烟、肥胖、久坐等因素的影响，往往比基因更大。请照常体检。',
      ],
      ['接下来做什么？', '先看标为“偏高”的项目，读完其中的建议，再在下次体检时告诉医生。'],
    ],
  },
  trait: {
    picture: 'family',
    parts: [
      ['结果为什么和我不一样？', '基因说的是可能性。同样的基因，在不同的环境中会有不同的表现。'],
      ['这些结果可靠吗？', '每个项目都来自经过重复验证的研究。参与的人越多，结果越准确。'],
    ],
  },
  nutrition: {
    picture: 'meal',
    parts: [
      [
        '“需求较高”是缺乏吗？',
        '不是。它表示你的身体利用这种营养的效率较低，需要从食物中多摄入一些。是否缺乏，要看血液检查。',
      ],
      ['需要吃补充剂吗？', '先从食物开始。准备长期服用补充剂之前，请咨询医生或营养师。'],
    ],
  },
  drug: {
    picture: 'medicine',
    parts: [
      ['结果怎么用？', '就诊时把结果告诉医生或药师。<b>不要自行停药、换药或改变剂量。</b>'],
      [
        '“谨慎使用”是不能用吗？',
        '不一定。它表示这种药对你可能效果较差，或较容易引起不良反应，医生会考虑其他选择。',
      ],
      [
        '为什么没有我吃的药？',
        '只有少数药物与基因的关系已经明确。没有列出的药物，请按说明书和医嘱使用。',
      ],
    ],
  },
  inherit: {
    picture: 'pregnancy',
    parts: [
      ['携带变异会发病吗？', '一般不会。每个人平均携带两到三个隐性遗传病的变异，自己并没有症状。'],
      [
        '会影响孩子吗？',
        '只有父母双方都携带同一种疾病的变异时，孩子才有四分之一的可能发病。有生育计划时，建议伴侣也做检测。',
      ],
    ],
  },
  fitness: {
    picture: 'runner',
    parts: [
      ['“较弱”就不适合运动吗？', '不是。它帮助你选择见效更快的方式，每个人都能从运动中受益。'],
      ['怎样避免受伤？', '循序渐进，每周增加的运动量不超过一成，出现疼痛时先休息。'],
    ],
  },
};

/** The guide of a module as the service writes it. */
export const readingGuide = (module: string) => {
  if (!Object.hasOwn(guides, module)) return undefined;
  const { picture, parts } = guides[module];
  const texts = parts.map(([question, answer]) => `<p><b>${question}</b></p><p>${answer}</p>`);
  return `<p><img src="${scene(picture, 'wide')}"></p>${texts.join('')}`;
};
