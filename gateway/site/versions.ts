/** What each version of the test covers, in two columns under the app's own heading. */
const rows: [title: string, ofGene: string, ofAncestry: string][] = [
  ['健康风险', '120 项', '—'],
  ['遗传病携带', '80 项', '—'],
  ['用药指南', '60 项', '—'],
  ['营养需求', '30 项', '—'],
  ['运动基因', '33 项', '12 项'],
  ['个人特质', '98 项', '98 项'],
  ['祖源成分', '有', '有'],
  ['父系与母系', '有', '有'],
  ['基因关系', '有', '有'],
  ['持续更新', '有', '有'],
];

const step = 73;

export const drawVersions = () => {
  const words = (x: number, y: number, size: number, color: string, weight: number, text: string) =>
    `<text x="${x}" y="${y}" font-size="${size}" fill="${color}" font-weight="${weight}">${text}</text>`;
  const lines = rows.map(([title, ofGene, ofAncestry], index) => {
    const y = index * step;
    const cell = (x: number, text: string) =>
      words(x, y + 50, 16, text === '—' ? '#747476' : '#28282a', text === '—' ? 400 : 600, text);
    return `<rect y="${y}" width="374" height="${step}" fill="${index % 2 ? '#fff' : '#f3f7fd'}"/>${words(187, y + 24, 12, '#747476', 400, title)}${cell(93, ofGene)}${cell(280, ofAncestry)}`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 374 730" width="1122" height="2190"><rect width="374" height="730" fill="#fff"/><g text-anchor="middle" font-family="PingFang SC, Noto Sans CJK SC, sans-serif">${lines.join('')}</g></svg>`;
};
