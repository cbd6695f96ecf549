const byEnding = {
  市: '北京 上海 天津 重庆',
  特别行政区: '香港 澳门',
  自治区: '西藏 内蒙古',
  省: '安徽 福建 甘肃 广东 贵州 海南 河北 河南 黑龙江 湖北 湖南 江苏 江西 吉林 辽宁 青海 陕西 山东 山西 四川 云南 浙江 台湾',
};

const officialNames = new Map([
  ...Object.entries(byEnding).flatMap(([ending, names]) =>
    names.split(' ').map((name): [string, string] => [name, name + ending]),
  ),
  ['内蒙', '内蒙古自治区'],
  ['新疆', '新疆维吾尔自治区'],
  ['广西', '广西壮族自治区'],
  ['宁夏', '宁夏回族自治区'],
]);

/** The name that a province has on the map; one that is no province's short name stays. */
export const convertToOfficialName = <Name>(name: Name): Name | string => {
  if (typeof name !== 'string') return name;
  const text = name.trim();
  return officialNames.get(text) ?? text;
};

export const toShortName = (name: string) =>
  name.replace(/特别行政区|自治区|维吾尔|壮族|回族|省|市/g, '');
