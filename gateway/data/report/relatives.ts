import { roll } from './items';

/** How many users live in each province, roughly. */
const users: Record<string, number> = {
  广东: 64,
  浙江: 58,
  江苏: 52,
  山东: 44,
  福建: 42,
  上海: 40,
  北京: 38,
  河南: 30,
  四川: 30,
  湖北: 26,
  湖南: 25,
  安徽: 22,
  河北: 20,
  江西: 18,
  辽宁: 16,
  陕西: 14,
  重庆: 13,
  广西: 12,
  天津: 11,
  山西: 10,
  黑龙江: 9,
  云南: 8,
  吉林: 7,
  贵州: 7,
  内蒙: 5,
  甘肃: 4,
  台湾: 4,
  新疆: 3,
  海南: 3,
  香港: 3,
  宁夏: 2,
  青海: 1,
  西藏: 1,
  澳门: 1,
};

/** From little to much, as on all maps of the app. */
const ramp = ['#e5f1ff', '#b8d8ff', '#80bbff', '#3d97ff', '#0064d6'];
const bounds = [5, 15, 30, 60, 120];

export const relativesByProvince = (barcode: string) => ({
  colorGradationList: ramp.map((color, index) => ({
    gradation: index + 1,
    color,
    min: index ? bounds[index - 1] + 1 : 1,
    max: bounds[index],
  })),
  provinceDistributionList: Object.entries(users)
    .map(([name, count]) => {
      const provinceResult = Math.ceil(count * 2 * roll(barcode, `relatives ${name}`));
      return {
        name,
        provinceResult,
        provinceGradation: bounds.findIndex((bound) => provinceResult <= bound) + 1,
      };
    })
    .sort((a, b) => b.provinceResult - a.provinceResult),
});
