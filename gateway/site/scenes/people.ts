import { at, box, colors, dot, line, oval, path, tint } from './shapes';

export interface Looks {
  hair: 'short' | 'parted' | 'long' | 'bob' | 'bun' | 'tails' | 'thin' | 'cap';
  hairColor?: string;
  skin?: string;
  /** How far the face is turned: -1 to the left, 1 to the right. */
  turn?: number;
  eyes?: 'open' | 'closed';
  glasses?: boolean;
  size?: number;
  angle?: number;
}

const behind: Partial<Record<Looks['hair'], (color: string) => string>> = {
  long: (color) =>
    path('M-17-3C-19-26 19-26 17-3 17 8 22 16 19 27 12 33-12 33-19 27-22 16-17 8-17-3Z', color),
  bob: (color) => path('M-18-2C-20-26 20-26 18-2c0 6 3 11 1 15-8 5-30 5-38 0-2-4 1-9 1-15Z', color),
  bun: (color) => dot(0, -20, 8, color),
  tails: (color) =>
    oval(-20, 6, 6, 9, color, 'transform="rotate(14 -20 6)"') +
    oval(20, 6, 6, 9, color, 'transform="rotate(-14 20 6)"'),
};

const front: Record<Looks['hair'], string> = {
  short: 'M-16.500 0C-20-23 20-25 16.500 0 15-3 14-6 13-9 4-6-6-8-10-12-11-8-14-5-16.500 0Z',
  parted: 'M-16.500 0C-19-25 19-25 16.500 0 15-5 11-9 7-13 2-9-8-7-13-7-14-5-15-3-16.500 0Z',
  long: 'M-17 2C-20-25 20-25 17 2 15-5 10-9 3-13-2-8-13-7-17 2Z',
  bob: 'M-17 3C-20-24 20-24 17 3 16-3 15-6 13-8 4-6-6-6-13-8-15-6-16-3-17 3Z',
  bun: 'M-16.500 1C-19-25 19-25 16.500 1 13-7 7-11 0-12-7-11-13-7-16.500 1Z',
  tails: 'M-17 2C-20-25 20-25 17 2 14-6 7-10 0-14-7-10-14-6-17 2Z',
  thin: 'M-17 3C-20-8-17-14-12-16-13-10-14-5-14 2ZM17 3C20-8 17-14 12-16 13-10 14-5 14 2Z',
  cap: 'M-16.500 1C-18-6-17-10-15-11H15C17-10 18-6 16.500 1 15-3 14-5 13-7H-13C-14-5-15-3-16.500 1Z',
};

/** A head of radius 16 about its own middle, without what hangs behind it. */
const face = (
  x: number,
  y: number,
  {
    hair,
    hairColor = colors.hair,
    skin = colors.skin,
    turn = 0,
    eyes = 'open',
    glasses,
    size = 1,
    angle = 0,
  }: Looks,
) => {
  const side = turn * 4;
  const eye = (dx: number) =>
    eyes === 'open'
      ? oval(side + dx, 1.5, 1.5, 1.9, colors.ink)
      : line(`M${side + dx - 2.5} 1.500q2.500 2.200 5 0`, colors.ink, 1.4);
  const ear = (dx: number) => dot(dx - side * 0.5, 2, 3.4, skin);
  const shapes = [
    turn < 0.5 && ear(15.5),
    turn > -0.5 && ear(-15.5),
    path('M-15.500-2C-15.500-22 15.500-22 15.500-2 15.500 9 9 16 0 16S-15.500 9-15.500-2Z', skin),
    dot(side - 8.5, 6, 2.7, colors.blush, 'opacity=".55"'),
    dot(side + 8.5, 6, 2.7, colors.blush, 'opacity=".55"'),
    eye(-5.5),
    eye(5.5),
    line(`M${side - 3.2} 7.500q3.200 3 6.400 0`, '#B9614F', 1.4),
    glasses &&
      `<g fill="none" stroke="${colors.ink}" stroke-width="1.200"><circle cx="${side - 5.7}" cy="1.500" r="4.300"/><circle cx="${side + 5.7}" cy="1.500" r="4.300"/><path d="M${side - 1.4} 1.500h2.800"/></g>`,
    path(front[hair], hairColor),
  ];
  return at(x, y, shapes.filter(Boolean).join(''), size, angle);
};

/** Neck, shoulders and chest below a head at 0,0; reaches down to `depth`. */
const chest = (clothes: string, depth: number, width: number, skin = colors.skin) =>
  path(
    `M${-width} ${depth}V42C${-width} 28-14 25-7 22H7C14 25 ${width} 28 ${width} 42V${depth}Z`,
    clothes,
  ) +
  path('M-6 10H6v13c0 6-12 6-12 0Z', skin) +
  path('M-6 15c4 3 8 3 12 0v4c-4 3-8 2-12-1Z', colors.blush, 'opacity=".4"');

interface Body {
  depth?: number;
  width?: number;
  /** What is worn over the clothes. */
  over?: string;
}

export const head = (x: number, y: number, looks: Looks) => {
  const { hair, hairColor = colors.hair, size = 1, angle = 0 } = looks;
  return at(x, y, behind[hair]?.(hairColor) ?? '', size, angle) + face(x, y, looks);
};

/** From the head, whose middle is `x`,`y`, down to the waist. */
export const person = (
  x: number,
  y: number,
  clothes: string,
  looks: Looks,
  { depth = 260, width = 27, over = '' }: Body = {},
) => {
  const { hair, hairColor = colors.hair, size = 1, skin } = looks;
  return (
    at(x, y, (behind[hair]?.(hairColor) ?? '') + chest(clothes, depth, width, skin) + over, size) +
    face(x, y, looks)
  );
};

/** A sleeve with a hand at its end. */
export const arm = (
  d: string,
  sleeve: string,
  [x, y]: [number, number],
  width = 12,
  skin = colors.skin,
) => dot(x, y, width * 0.5, skin) + line(d, sleeve, width);

/** Worn over white clothes: the coat of doctors and laboratories. */
export const coat = (shirt: string) =>
  path('M-8 21 0 40 8 21C4 26-4 26-8 21Z', shirt) +
  line('M-8 21 0 40 8 21M0 40V260', tint(colors.ink, 0.2), 1.5) +
  box(10, 52, 11, 2, 1, tint(colors.ink, 0.25));
