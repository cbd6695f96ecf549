import { at, box, colors, dot, line, oval, path, shade, tint, white } from './shapes';

/** A leafy plant in a pot that stands on 0,0. */
export const plant = (x: number, y: number, size = 1, pot = white) => {
  const leaf = 'M0 0C-11-10-11-28 0-42 11-28 11-10 0 0Z';
  const leaves = [-52, -26, 0, 26, 52].map(
    (angle, index) =>
      `<g transform="translate(0 -24) rotate(${angle})">${path(leaf, index % 2 ? shade(colors.green, 0.18) : colors.green)}</g>`,
  );
  return at(
    x,
    y,
    leaves.join('') + path('M-15-26H15L11 0H-11Z', pot) + box(-17, -30, 34, 8, 3, shade(pot, 0.12)),
    size,
  );
};

/** A round tree that stands on 0,0. */
export const tree = (x: number, y: number, size = 1, color = colors.green) =>
  at(
    x,
    y,
    line('M0 0V-34M0-18l9-10', shade(colors.wood, 0.35), 4) +
      oval(0, -50, 21, 27, color) +
      path('M0-77a21 27 0 0 1 0 54c8-14 8-40 0-54Z', shade(color, 0.1), 'opacity=".6"'),
    size,
  );

export const cloud = (x: number, y: number, size = 1, color = '#fff') =>
  at(
    x,
    y,
    path(
      'M-30 0a10 10 0 0 1 4-19 17 17 0 0 1 32-5 13 13 0 0 1 20 10A7.500 7.500 0 0 1 28 0Z',
      color,
    ),
    size,
  );

/** The double strand, upright, `turns` half turns of 30 high. */
export const helix = (
  x: number,
  y: number,
  turns: number,
  [one, other]: [string, string],
  size = 1,
  angle = 0,
) => {
  const strand = (from: number) => {
    let side = from;
    let d = `M${side} 0`;
    for (let turn = 0; turn < turns; turn++, side = -side) {
      d += `C${side} ${turn * 30 + 11} ${-side} ${turn * 30 + 19} ${-side} ${turn * 30 + 30}`;
    }
    return d;
  };
  const rungs = Array.from({ length: turns }, (_, turn) =>
    [2, 8, 22, 28]
      .map((step) => {
        const half = Math.abs(11 * Math.cos((Math.PI * step) / 30));
        return `M${-half} ${turn * 30 + step}H${half}`;
      })
      .join(''),
  );
  return at(
    x,
    y,
    line(rungs.join(''), tint(one, 0.45), 2) +
      line(strand(-11), one, 4) +
      line(strand(11), other, 4),
    size,
    angle,
  );
};

/** A collection tube of the service, upright, its foot on 0,0. */
export const tube = (x: number, y: number, size = 1, angle = 0, liquid = colors.sky) =>
  at(
    x,
    y,
    path('M-10-62H10V-10A10 10 0 0 1-10-10Z', '#fff') +
      path('M-10-32H10V-10A10 10 0 0 1-10-10Z', tint(liquid, 0.6)) +
      box(-7, -54, 14, 17, 2, tint(colors.blue, 0.18)) +
      line('M-4-50V-41M-1-50V-41M2-50V-41M4.500-50V-41', colors.ink, 1.1) +
      path('M5-62H10V-10A10 10 0 0 1 5-1.500Z', colors.ink, 'opacity=".08"') +
      box(-13, -78, 26, 18, 4, colors.blue) +
      line('M-7-74V-65M-2.500-74V-65M2.500-74V-65M7-74V-65', tint(colors.blue, 0.7), 1.5),
    size,
    angle,
  );

export const bowl = (x: number, y: number, color: string, content: string, size = 1) =>
  at(
    x,
    y,
    oval(0, -17, 22, 8, content) + path('M-24-18H24C24-6 14 0 10 0H-10C-14 0-24-6-24-18Z', color),
    size,
  );

export const sun = (x: number, y: number, r: number) =>
  dot(x, y, r * 1.55, tint(colors.yellow, 0.3), 'opacity=".6"') +
  dot(x, y, r, tint(colors.yellow, 0.75));

/** A window with a view of the sky, `x` and `y` its upper left corner. */
export const pane = (x: number, y: number, w: number, h: number, view = tint(colors.sky, 0.25)) =>
  box(x, y, w, h, 5, '#fff') +
  box(x + 5, y + 5, w / 2 - 7, h - 10, 2, view) +
  box(x + w / 2 + 2, y + 5, w / 2 - 7, h - 10, 2, view) +
  box(x - 5, y + h - 2, w + 10, 6, 3, '#fff');
