const font = 'font-family="PingFang SC, Noto Sans CJK SC, sans-serif"';

const stars = [
  [40, 70, 1.6],
  [92, 148, 1],
  [330, 64, 1.4],
  [290, 30, 1],
  [352, 188, 1.2],
  [24, 236, 1.2],
  [150, 44, 1],
  [318, 330, 1],
  [58, 352, 1.4],
]
  .map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}"/>`)
  .join('');

const cloud = (x: number, y: number, scale: number, opacity: number) =>
  `<path transform="translate(${x} ${y}) scale(${scale})" opacity="${opacity}" fill="#f7e3b5" d="M0 40c4-16 22-22 34-14C42 6 72 4 84 22c16-8 34 0 36 14 12-2 24 4 28 14H-8c0-4 4-8 8-10z"/>`;

const lantern = (x: number, y: number, scale: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale})"><path d="M0-60V0" stroke="#f3c35c" stroke-width="1.5"/>
  <rect x="-10" width="20" height="6" rx="2" fill="#f3c35c"/><ellipse cy="28" rx="26" ry="23" fill="#e8553d"/>
  <path d="M0 5v46M-13 8c-7 12-7 28 0 40M13 8c7 12 7 28 0 40" fill="none" stroke="#ffb38a" stroke-width="1.5" opacity=".7"/>
  <rect x="-10" y="50" width="20" height="6" rx="2" fill="#f3c35c"/><path d="M-5 56v16M0 56v22M5 56v16" stroke="#f3c35c" stroke-width="2"/></g>`;

const blossoms = (x: number, y: number) =>
  [
    [0, 0],
    [13, 7],
    [-11, 9],
    [5, 17],
    [24, -4],
    [-20, -5],
  ]
    .map(([dx, dy]) => `<circle cx="${x + dx}" cy="${y + dy}" r="4.5"/>`)
    .join('');

/** Three generations, hand in hand, before the moon. */
const family = (() => {
  const person = (x: number, height: number, width: number) =>
    `<circle cx="${x}" cy="${-height * 0.94}" r="${width * 0.52}"/><path d="M${x - width} 0c0-${height * 0.55} ${width * 0.3}-${height * 0.8} ${width}-${height * 0.8}s${width} ${height * 0.25} ${width} ${height * 0.8}z"/>`;
  return `<g transform="translate(188 412)" fill="#06284a">${person(-78, 62, 15)}${person(-44, 72, 16)}${person(-12, 42, 11)}${person(18, 38, 10)}${person(50, 76, 17)}${person(84, 64, 15)}</g>`;
})();

const card = () =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 375 812" width="750" height="1624">
  <defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="#001730"/><stop offset=".55" stop-color="#0d3a66"/><stop offset="1" stop-color="#001730"/></linearGradient>
  <linearGradient id="hill" x2="0" y2="1"><stop stop-color="#06284a"/><stop offset=".35" stop-color="#06284a"/><stop offset="1" stop-color="#06284a" stop-opacity="0"/></linearGradient>
  <radialGradient id="moon"><stop stop-color="#fffbe8"/><stop offset=".8" stop-color="#ffe9a8"/><stop offset="1" stop-color="#fbd77a"/></radialGradient>
  <radialGradient id="glow"><stop offset=".5" stop-color="#ffe9a8" stop-opacity=".35"/><stop offset="1" stop-color="#ffe9a8" stop-opacity="0"/></radialGradient></defs>
  <rect width="375" height="812" fill="url(#sky)"/><g fill="#fff" opacity=".8">${stars}</g>
  <circle cx="188" cy="268" r="196" fill="url(#glow)"/><circle cx="188" cy="268" r="122" fill="url(#moon)"/>
  <g fill="#f3cf78" opacity=".45"><circle cx="146" cy="226" r="16"/><circle cx="232" cy="206" r="10"/><circle cx="226" cy="292" r="20"/></g>
  ${cloud(18, 302, 0.9, 0.5)}${cloud(246, 196, 0.72, 0.4)}
  <path d="M0 430C70 392 130 412 188 410s126-22 187 16v130H0z" fill="url(#hill)"/>${family}
  ${lantern(52, 60, 0.82)}${lantern(318, 92, 0.66)}
  <path d="M375 120c-40 10-64 34-84 40M338 134c-8 10-10 20-8 30" fill="none" stroke="#6d4f35" stroke-width="3" stroke-linecap="round"/>
  <g fill="#f6b73c">${blossoms(296, 158)}${blossoms(332, 168)}</g>
  <g text-anchor="middle" ${font}><text x="188" y="520" font-size="38" font-weight="700" fill="#ffe9a8" letter-spacing="6">人月两团圆</text>
  <text x="188" y="560" font-size="15" fill="#dfe9f5">每一轮明月，都照着来时的路</text>
  <text x="188" y="584" font-size="15" fill="#dfe9f5">愿你与家人，岁岁常相见</text>
  <text x="188" y="624" font-size="12" fill="#9fb6cf">Kelpa 恭祝中秋快乐 · 2025</text></g>
  <path d="M0 760c90-30 150 14 230-6s110-12 145-4v62H0z" fill="#06284a"/>${cloud(-30, 724, 0.9, 0.16)}${cloud(262, 738, 0.8, 0.16)}</svg>`;

const link = () =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 153 44" width="459" height="132">
  <defs><linearGradient id="b" x2="0" y2="1"><stop stop-color="#ffe9a8"/><stop offset="1" stop-color="#f3bd55"/></linearGradient></defs>
  <rect width="153" height="44" rx="22" fill="url(#b)"/><text x="76.5" y="28" text-anchor="middle" font-size="16" font-weight="600" fill="#5a2c0c" ${font}>送家人一份礼</text></svg>`;

export const festivalPictures = {
  'festival/mid-autumn': card,
  'festival/mid-autumn-link': link,
};
