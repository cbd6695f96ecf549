import { FathersLine, Inheritance, MothersLine, Peoples } from './drawings/ancestry';
import { Children, Copies } from './drawings/carrier';
import {
  Causes,
  Heritability,
  Multiple,
  OneLetter,
  Prevalence,
  Prevention,
} from './drawings/disease';
import { Doses, Metabolism, Reactions, WithDoctor } from './drawings/drug';
import { Needs, Plate, Ways } from './drawings/nutrition';
import { Differences, ManyGenes, OneGene, Rarity, SameAsMe } from './drawings/trait';
import { Guide } from './Guide';

export const Parentage = () => (
  <Guide
    title="祖源阅读指南"
    lead={['基因提供了许多有关你祖源的线索']}
    cards={[
      {
        title: '你的基因来自每一位祖先',
        text: '基因的一半来自爸爸，一半来自妈妈，他们又各从自己的父母那里得到一半。往上数得越远，每位祖先留下的部分就越少，但线索一直都在。',
        Drawing: Inheritance,
      },
      {
        title: '父系：由 Y 染色体追溯',
        text: 'Y 染色体只由父亲传给儿子，几乎原样不变。偶尔出现的小变化像路标一样，标出父系祖先走过的路线。女性没有 Y 染色体，可以请父亲或兄弟检测。',
        Drawing: FathersLine,
      },
      {
        title: '母系：由线粒体追溯',
        text: '线粒体是细胞的“发电站”，有自己的一小段 DNA。它只由母亲传给孩子，儿子和女儿都会得到，所以每个人都能追溯母系祖先。',
        Drawing: MothersLine,
      },
      {
        title: '民族血统：与各地人群比较',
        text: '把你的基因和各个民族的参考人群逐段比较，看每一段与谁最相似，再合计成比例。它反映的是遗传上的相似，不等于户口上的民族。',
        Drawing: Peoples,
      },
    ]}
    closing={['进入祖源报告，去探索祖先的', '迁徙路线和你的民族血统吧。']}
    category="祖源"
  />
);

export const Disease = () => (
  <Guide
    title="遗传风险阅读指南"
    lead={['遗传风险检测结果可以告诉你，', '基因是如何影响你的患病风险。']}
    cards={[
      {
        title: '疾病由什么引起',
        text: '常见的疾病很少由一个原因造成。基因、环境和生活习惯共同起作用，检测告诉你的是其中基因的那一部分。',
        Drawing: Causes,
      },
      {
        title: '什么是 SNP 位点',
        text: '人与人的基因序列绝大部分相同，只在少数位置上相差一个字母，这样的位置叫 SNP 位点。有些字母会让患某种疾病的风险升高或降低。',
        Drawing: OneLetter,
      },
      {
        title: '什么是遗传风险倍数',
        text: '中国人群的平均遗传风险为 1 倍。大于 1，说明你的遗传风险高于平均；小于 1，说明低于平均。',
        Drawing: Multiple,
      },
      {
        title: '倍数要和患病率一起看',
        text: '平均患病率说明一种疾病有多常见。如果它本来就很少见，即使你的风险是平均的 2 倍，患病的可能仍然很小。',
        Drawing: Prevalence,
      },
      {
        title: '什么是遗传度',
        text: '遗传度说明人与人之间患病的差别，有多少来自基因。遗传度越低，环境和习惯的影响越大，你能做的也就越多。',
        Drawing: Heritability,
      },
      {
        title: '风险偏高不等于会患病',
        text: '基因无法改变，习惯可以。规律运动、均衡饮食和按时体检，能让总的风险降下来。结果不是诊断，有疑问时请咨询医生。',
        Drawing: Prevention,
      },
    ]}
    closing={['通过改善自己的环境、生活习惯等，可以降低患病的风险。']}
    category="遗传风险"
  />
);

export const Trait = () => (
  <Guide
    title="遗传特质阅读指南"
    lead={['基因让你变得独特，在遗传特质检测结果中，你会发现很多有趣的点。']}
    cards={[
      {
        title: '什么是遗传特质',
        text: '外貌、口味、作息、对酒精的反应……这些受基因影响的特点都是遗传特质。它们没有好坏之分，只是让你成为你。',
        Drawing: Differences,
      },
      {
        title: '有的特质由一个基因决定',
        text: '例如耳垢的干湿，只看 ABCC11 基因上的一个位点：两个都是 T 就是干耳垢，只要有一个 C 就是湿耳垢。这样的结果通常很准确。',
        Drawing: OneGene,
      },
      {
        title: '多数特质由许多基因共同影响',
        text: '每个基因只出一点力，环境和经历也参与其中。所以结果说的是“更可能”，与你实际的样子不同也很正常。',
        Drawing: ManyGenes,
      },
      {
        title: '有多少人和我一样',
        text: '结果页的圆环显示各种结果在用户中所占的比例。突出的那一段就是和你结果相同的人。',
        Drawing: SameAsMe,
      },
      {
        title: '什么是稀有基因',
        text: '如果只有很少的人与你结果相同，你会得到奖章。奖章越多越稀有，最多三枚。稀有并不代表更好或更坏。',
        Drawing: Rarity,
      },
    ]}
    closing={['去发现基因对你的遗传特质', '产生了怎样的影响吧。']}
    category="遗传特质"
  />
);

export const Nutrition = () => (
  <Guide
    title="营养需求阅读指南"
    lead={['基因同样影响着你对于不同', '营养元素的需求。']}
    cards={[
      {
        title: '每个人的需求并不一样',
        text: '同一种营养素，有人吃得不多就够，有人需要更多。“需求较高”不代表你现在缺乏，只是提醒你多留意它。',
        Drawing: Needs,
      },
      {
        title: '基因怎样影响需求',
        text: '食物中的营养素要先被吸收，再转化为可用的形式，最后送到需要的地方。每一步都由基因编码的蛋白质完成，它们的快慢因人而异。',
        Drawing: Ways,
      },
      {
        title: '先从一日三餐开始',
        text: '均衡的一餐，蔬菜水果占一半，主食和富含蛋白质的食物各占四分之一。多数需求可以由食物满足，服用补充剂之前请咨询医生。',
        Drawing: Plate,
      },
    ]}
    closing={['了解基因如何影响你身体里的营养元素。你对营养元素的需求因此而不同。']}
    category="营养需求"
  />
);

export const DrugReaction = () => (
  <Guide
    title="药物反应阅读指南"
    lead={['基因影响着你对药物的反应']}
    cards={[
      {
        title: '同一种药，反应各不相同',
        text: '同样的药、同样的剂量，有人效果很好，有人效果较弱，有人会出现副作用。除了年龄和体重，基因也是重要的原因。',
        Drawing: Reactions,
      },
      {
        title: '药物在体内停留多久',
        text: '药物由肝脏中的酶分解。分解得慢，药物在血液中积累，副作用更容易出现；分解得快，药物还没充分起作用就已经排出。',
        Drawing: Metabolism,
      },
      {
        title: '怎样看用药建议',
        text: '“减少”“正常”“增加”说的是与常规剂量相比。“谨慎使用”说明这种药可能对你无效或不安全，用药前请告诉医生。',
        Drawing: Doses,
      },
      {
        title: '把结果带给医生',
        text: '请不要根据检测结果自行停药、换药或改变剂量。看病时出示报告，医生会结合你的身体情况来决定。',
        Drawing: WithDoctor,
      },
    ]}
    closing={['了解自己对药物的反应情况，', '作为用药参考。']}
    category="药物反应"
  />
);

export const Inherited = () => (
  <Guide
    title="遗传变异携带阅读指南"
    lead={[
      '遗传变异携带检测结果可以告诉你，是否携带某些遗传变异。它们几乎不影响你现在的健康，却可能影响未出生的孩子。',
    ]}
    cards={[
      {
        title: '什么是携带者',
        text: '大多数基因都有两份，一份来自爸爸，一份来自妈妈。只有一份发生突变的人是携带者，另一份仍能正常工作，所以自己一般不会患病。',
        Drawing: Copies,
      },
      {
        title: '孩子会怎样',
        text: '如果夫妻双方携带同一种疾病的突变，每个孩子有 25% 的可能患病，50% 的可能成为携带者，25% 的可能完全没有携带。只有一方携带时，孩子一般不会患病。',
        Drawing: Children,
      },
    ]}
    closing={[
      '检测结果不能作为诊断，但能说明你把变异传给孩子的可能，这在怀孕之前尤其重要。如果你是携带者，请及时咨询医生。',
    ]}
    category="遗传变异携带"
  />
);
