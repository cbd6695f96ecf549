import { symbol } from './glyphs';

const lines = [236, 252, 268]
  .map(
    (y, index) =>
      `<rect x="${78 + index * 14}" y="${y}" width="${144 - index * 28}" height="6" rx="3" fill="#e3ddcb"/>`,
  )
  .join('');

/** A sheet with a ribbon and a seal, 150 by 181. */
export const drawCertificate = () =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 362" width="600" height="724">
  <rect width="300" height="362" rx="10" fill="#fffdf6"/>
  <rect x="14" y="14" width="272" height="334" rx="6" fill="none" stroke="#d9b566" stroke-width="3"/>
  <rect x="22" y="22" width="256" height="318" rx="4" fill="none" stroke="#ecd9a8" stroke-width="1.5"/>
  <circle cx="150" cy="98" r="46" fill="#e6f2ff"/>${symbol('dna', 118, 66, 64, '#007aff')}
  <text x="150" y="200" text-anchor="middle" font-size="34" font-weight="600" letter-spacing="6" fill="#6b5320" font-family="PingFang SC, Noto Sans CJK SC, sans-serif">荣誉证书</text>${lines}
  <path d="M218 300l-12 40 18-8 18 8-12-40Z" fill="#e85567"/><circle cx="224" cy="294" r="22" fill="#f0b429"/><circle cx="224" cy="294" r="15" fill="#ffd166"/>
  </svg>`;
