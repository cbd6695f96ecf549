const blue = '#2b7de9';
const green = '#1fa88a';

const turn = 150;
const radius = 74;
const turns = Array.from({ length: 8 }, (_, index) => index);

/** From one side of the axis to the other, close to a cosine. */
const strand = (index: number, y: number, color: string) => {
  const x = index * turn;
  return `<path d="M${x} ${y}C${x + 0.364 * turn} ${y} ${x + 0.636 * turn} ${-y} ${x + turn} ${-y}" stroke="${color}"/>`;
};

const strands = turns
  .map((index) => {
    const y = index % 2 ? -radius : radius;
    const [above, below] = index % 2 ? [green, blue] : [blue, green];
    return strand(index, -y, below) + strand(index, y, above);
  })
  .join('');

const rungs = turns
  .flatMap((index) => [0.02, 0.17, 0.32, 0.68, 0.83].map((part) => (index + part) * turn))
  .map((x) => {
    const y = radius * Math.cos((Math.PI * x) / turn);
    return `<path d="M${x} 0V${y}" stroke="#b0d0f8"/><path d="M${x} 0V${-y}" stroke="#aadfd2"/>`;
  })
  .join('');

const line = (y: number, size: number, color: string, words: string, weight = 600) =>
  `<text x="80" y="${y}" font-size="${size}" font-weight="${weight}" fill="${color}" font-family="PingFang SC, Noto Sans CJK SC, sans-serif">${words}</text>`;

/** The advertisement of the start, as high as a phone. */
export const launchPicture = () =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 780 1688" width="780" height="1688">
  <defs><linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#e3f0ff"/><stop offset="1" stop-color="#fff"/></linearGradient></defs>
  <rect width="780" height="1688" fill="url(#sky)"/>
  <circle cx="520" cy="850" r="250" fill="#fff" opacity=".5"/><circle cx="520" cy="850" r="170" fill="#fff" opacity=".8"/>
  <path d="M0 1330C200 1190 420 1420 780 1230V1688H0z" fill="${green}" opacity=".14"/>
  <path d="M0 1470C260 1330 520 1560 780 1390V1688H0z" fill="${blue}" opacity=".2"/>
  <g transform="translate(-80 1180) rotate(-36)" fill="none" stroke-linecap="round"><g stroke-width="9">${rungs}</g><g stroke-width="18">${strands}</g></g>
  ${line(300, 72, '#22315f', '了解自己，')}${line(400, 72, '#22315f', '从基因开始')}${line(474, 32, '#5b6ea8', '一份采样，陪伴一家人', 400)}
</svg>`;
