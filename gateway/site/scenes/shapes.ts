/** The app's own colours, and the few that skin, wood and paper need. */
export const colors = {
  sky: '#53C2EC',
  blue: '#4081D4',
  ink: '#394A5F',
  lilac: '#8378C7',
  green: '#92C857',
  yellow: '#FEAE1A',
  orange: '#FC7736',
  coral: '#F55351',
  skin: '#FBD3B4',
  blush: '#F5A893',
  wood: '#E3B587',
  hair: '#3E3A48',
  brown: '#6E4A3F',
  grey: '#C3C9D6',
};

export const white = '#ffffff';

/** A colour thinned with white, `share` being what stays of it. */
export const tint = (color: string, share: number) => blend(color, white, 1 - share);

export const shade = (color: string, share: number) => blend(color, colors.ink, share);

const blend = (color: string, other: string, share: number) => {
  const part = (hex: string, at: number) => Number.parseInt(hex.slice(at, at + 2), 16);
  return `#${[1, 3, 5]
    .map((at) => Math.round(part(color, at) * (1 - share) + part(other, at) * share))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`;
};

export const path = (d: string, fill: string, rest = '') =>
  `<path d="${d}" fill="${fill}" ${rest}/>`;

export const line = (d: string, color: string, width: number, rest = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${rest}/>`;

export const dot = (x: number, y: number, r: number, fill: string, rest = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${rest}/>`;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string, rest = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${rest}/>`;

export const box = (
  x: number,
  y: number,
  w: number,
  h: number,
  r: number,
  fill: string,
  rest = '',
) => `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}" ${rest}/>`;

export const at = (x: number, y: number, shapes: string, size = 1, angle = 0) =>
  `<g transform="translate(${x} ${y})${angle ? ` rotate(${angle})` : ''}${size === 1 ? '' : ` scale(${size})`}">${shapes}</g>`;

/** Wall and floor, or sky and ground; both reach beyond every crop. */
export const ground = (above: string, below: string, y: number) =>
  box(-400, -300, 800, 900, 0, above) + box(-400, y, 800, 500, 0, below);

/** A picture of its own, with two pixels for each unit. */
export const svg = (width: number, height: number, shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width * 2}" height="${height * 2}">${shapes}</svg>`;
