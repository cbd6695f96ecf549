// What the icon family lacks, drawn to match it on its 256-unit square.
import { box, dot, pen, place, ribbon } from './pen.mjs';

const GREEN = '#1FA88A';
const BLUE = '#2B7DE9';
const INK = '#28282A';

// Symbols of one colour

/** A pin whose round head is centred: an avatar covers the middle. */
export const pin = 'M128,240L104,216A92,92,0,1,1,152,216Z';

/** Narrow: 90 of 256 units wide. */
export const percent = (() => {
  const { line, ring } = pen(14);
  return line(74, 76, 16, 180) + ring(22, 84, 13) + ring(68, 172, 13);
})();

// The product's own mark and lettering

/** Two blades of kelp that wind around each other like the strands of a helix; 36 high. */
const blade = (side) =>
  ribbon(
    (t) => [17 + side * (6 + 5 * t) * Math.sin(t * Math.PI * 1.52), 34.5 - t * 33],
    (t) => (4 + 4.5 * t) * Math.sin(Math.PI * Math.min(1, Math.max(0, t)) ** 1.3) ** 0.6,
    16,
  );

const mark = [
  { d: blade(1), fill: GREEN },
  { d: blade(-1), fill: BLUE, opacity: 0.85 },
];

/** Round single-stroke letters; `size` is the height of an x. */
const letters = (text, size, stroke, left, baseline, gap) => {
  const { line, arc, ring } = pen(stroke);
  const h = stroke / 2;
  const r = size / 2 - h;
  let x = left + h;
  let d = '';
  const top = baseline - size + h;
  const middle = baseline - size / 2;
  const bottom = baseline - h;
  const up = baseline - size * 1.3;
  const draw = {
    a: () => [ring(x + r, middle, r) + line(x + 2 * r, top, x + 2 * r, bottom), 2 * r],
    d: () => [ring(x + r, middle, r) + line(x + 2 * r, up, x + 2 * r, bottom), 2 * r],
    e: () => [arc(x + r, middle, r, 45, 360) + line(x, middle, x + 2 * r, middle), 2 * r],
    f: () => [
      arc(x + r * 0.95, up + r * 0.6, r * 0.6, 180, 285) +
        line(x + r * 0.35, up + r * 0.6, x + r * 0.35, bottom) +
        line(x - r * 0.1, top, x + r * 1.05, top),
      r * 1.05,
    ],
    i: () => [line(x, top, x, bottom) + dot(x, up + h * 0.4, h * 1.25), 0],
    k: () => [
      line(x, up, x, bottom) +
        line(x, middle + r * 0.35, x + r * 1.45, top) +
        line(x + r * 0.55, middle - r * 0.05, x + r * 1.55, bottom),
      r * 1.55,
    ],
    l: () => [line(x, up, x, bottom), 0],
    n: () => [
      line(x, top, x, bottom) +
        arc(x + r * 0.9, top + r * 0.9, r * 0.9, 180, 360) +
        line(x + r * 1.8, top + r * 0.9, x + r * 1.8, bottom),
      r * 1.8,
    ],
    p: () => [ring(x + r, middle, r) + line(x, top, x, baseline + size * 0.28), 2 * r],
    r: () => [
      line(x, top, x, bottom) + arc(x + r * 0.9, top + r * 0.9, r * 0.9, 180, 290),
      r * 1.2,
    ],
    ' ': () => ['', stroke],
  };
  for (const letter of text) {
    const [outline, width] = draw[letter]();
    d += outline;
    x += width + stroke + gap;
  }
  return d;
};

export const logo = [...mark, { d: letters('kelpa', 19, 4, 46, 28, 4.8), fill: INK }];
export const wordmark = [{ d: letters('kelpa', 19.4, 4.2, 24, 28, 6.4), fill: 'black' }];
export const dearFriend = [
  {
    d: letters('dear friend', 15, 2.6, 3, 30, 1.2),
    fill: '#FFFFFF',
    stroke: '#FFFFFF',
    strokeWidth: 0.6,
  },
];

const large = (shapes, scale, dx, dy) =>
  shapes.map((shape) => ({ ...shape, d: place(shape.d, scale, dx, dy) }));

export const logoMark = large(mark, 6.9, 10, 4);

// Pictures

/** Three quarters of a ring that fades towards its tail. */
export const spinner = (color) => {
  const { arc } = pen(20);
  return [
    { d: arc(128, 128, 86, 0, 359.9), fill: color, opacity: 0.2 },
    { d: arc(128, 128, 86, -90, 40), fill: color },
  ];
};

/** One chromosome from each parent; a variant one is coloured. */
export const genotype = (first, second) => {
  const strand = (x, variant) => {
    const color = variant ? '#007AFF' : '#C1C1C9';
    return [
      { d: box(x, 24, 44, 84, 22) + box(x, 112, 44, 120, 22), fill: color },
      { d: box(x, 160, 44, 18, 0.01), fill: '#FFFFFF', opacity: 0.6 },
    ];
  };
  return [...strand(62, first), ...strand(150, second)];
};

/** An eye that sends: the microblog network among the share channels. */
export const microblog = (() => {
  const { arc } = pen(13);
  return [
    { d: dot(128, 128, 120), fill: '#F0504E' },
    { d: dot(114, 150, 58, 1, 43, -8), fill: '#FFFFFF' },
    { d: dot(112, 152, 29), fill: '#F0504E' },
    { d: dot(104, 158, 11), fill: '#FFFFFF' },
    { d: arc(146, 110, 28, -80, 10) + arc(146, 110, 54, -80, 10), fill: '#FFFFFF' },
  ];
})();
