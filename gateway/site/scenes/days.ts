import { arm, head, person } from './people';
import { at, box, colors, dot, ground, line, oval, path, shade, tint } from './shapes';
import { cloud, pane, plant, sun, tree } from './things';

const { blue, brown, coral, green, ink, lilac, orange, skin, sky, wood, yellow } = colors;

/** A quiet moment on the meadow. */
export const mood = () => {
  const shirt = tint(lilac, 0.85);
  return (
    ground(tint(lilac, 0.2), tint(green, 0.5), 168) +
    dot(0, 104, 88, tint(yellow, 0.35)) +
    cloud(-84, 50, 0.85) +
    cloud(92, 70, 0.75) +
    cloud(-176, 78, 1) +
    cloud(186, 48, 1) +
    path('M-400 172C-240 130-140 150-40 160 60 140 200 130 400 172V200H-400Z', tint(green, 0.4)) +
    tree(-168, 186, 1.3) +
    tree(172, 184, 1.2, shade(green, 0.12)) +
    oval(0, 214, 92, 10, coral) +
    oval(0, 212, 92, 10, tint(coral, 0.7)) +
    person(
      0,
      72,
      shirt,
      { hair: 'bun', hairColor: brown, eyes: 'closed', size: 1.5 },
      { depth: 86, width: 23 },
    ) +
    line('M-22 188C-56 186-62 200-40 204H16M22 188C56 186 62 200 40 204H-16', ink, 20) +
    line('M-24 206H-14M24 206H14', skin, 11) +
    arm('M-27 128C-44 148-52 166-52 180', shade(shirt, 0.08), [-52, 187], 14) +
    arm('M27 128C44 148 52 166 52 180', shade(shirt, 0.08), [52, 187], 14)
  );
};

/** A person who sneezes in spring. */
export const allergy = () => {
  const flower = (x: number, y: number, size: number, color: string) =>
    at(
      x,
      y,
      line('M0 0V-44M0-14C8-16 12-22 13-28', shade(green, 0.2), 4) +
        [0, 60, 120, 180, 240, 300]
          .map(
            (angle) =>
              `<g transform="translate(0 -50) rotate(${angle})">${oval(0, -10, 6, 9, color)}</g>`,
          )
          .join('') +
        dot(0, -50, 6, yellow),
      size,
    );
  const grains = [
    [-92, 60],
    [-70, 92],
    [-52, 40],
    [58, 44],
    [84, 80],
    [104, 52],
    [-104, 112],
    [70, 112],
    [-150, 70],
    [150, 88],
    [180, 50],
    [-190, 110],
  ];
  return (
    ground(tint(yellow, 0.22), tint(green, 0.6), 196) +
    sun(84, 26, 13) +
    path('M-400 200C-260 150-140 160 0 180 140 150 260 150 400 200Z', tint(green, 0.4)) +
    tree(-176, 200, 1.3) +
    tree(186, 200, 1.2, shade(green, 0.12)) +
    person(0, 86, tint(sky, 0.9), {
      hair: 'bob',
      hairColor: brown,
      eyes: 'closed',
      size: 1.7,
      angle: 4,
    }) +
    path('M-15 98C-6 92 8 92 16 99L22 116C10 124-10 124-20 115Z', '#fff') +
    line('M-8 102-11 115M4 100V117', tint(ink, 0.18), 2) +
    arm('M-44 168C-50 150-38 134-26 124', shade(tint(sky, 0.9), 0.1), [-18, 116], 18) +
    arm('M44 168C52 150 40 136 26 126', shade(tint(sky, 0.9), 0.1), [18, 118], 18) +
    grains.map(([x, y]) => dot(x, y, 4, yellow)).join('') +
    flower(-86, 236, 1.3, '#fff') +
    flower(-58, 244, 1, tint(coral, 0.75)) +
    flower(84, 238, 1.25, tint(coral, 0.75)) +
    flower(110, 246, 1, '#fff') +
    flower(-130, 240, 1.1, tint(lilac, 0.7)) +
    flower(150, 240, 1.2, '#fff')
  );
};

/** Questions answered on the phone. */
export const questionnaire = () => {
  const choice = (y: number, color: string, chosen: boolean) =>
    box(-34, y, 68, 22, 6, chosen ? tint(blue, 0.16) : tint(ink, 0.07)) +
    dot(
      -22,
      y + 11,
      6,
      chosen ? blue : '#fff',
      chosen ? '' : `stroke="${tint(ink, 0.3)}" stroke-width="1.500"`,
    ) +
    (chosen ? line(`M-25 ${y + 11}l2 3 4-5`, '#fff', 1.8) : '') +
    line(`M-9 ${y + 11}H${chosen ? 22 : 12}`, color, 4.5);
  return (
    ground(tint(sky, 0.26), tint(wood, 0.5), 400) +
    dot(0, 112, 100, '#fff', 'opacity=".5"') +
    at(
      -96,
      92,
      box(-20, -16, 40, 30, 9, yellow) +
        path('M4 12 14 24V10Z', yellow) +
        '<text y="7" text-anchor="middle" font-size="22" font-weight="700" fill="#fff" font-family="sans-serif">?</text>',
      0.95,
    ) +
    at(
      96,
      62,
      box(-18, -14, 36, 27, 8, coral) +
        path('M-6 12-14 22V8Z', coral) +
        path('M0 8C-9 2-11-1-11-4c0-6 8-7 11-1 3-6 11-5 11 1 0 3-2 6-11 12Z', '#fff'),
      0.95,
    ) +
    pane(-206, 40, 70, 84) +
    plant(178, 222, 1.6) +
    path('M26 250C70 230 66 180 58 150 56 136 44 132 42 146V250Z', skin) +
    box(-47, 18, 94, 186, 15, ink) +
    box(-42, 23, 84, 176, 11, '#fff') +
    path('M-42 56V34A11 11 0 0 1-31 23H31A11 11 0 0 1 42 34V56Z', blue) +
    line('M-28 42H10', '#fff', 5) +
    line('M-34 70H28M-34 80H6', tint(ink, 0.55), 4.5) +
    choice(92, blue, true) +
    choice(119, tint(ink, 0.3), false) +
    choice(146, tint(ink, 0.3), false) +
    box(-24, 176, 48, 14, 7, blue) +
    path(
      'M-20 420V240C-52 236-66 206-62 182-60 166-46 166-44 180V204H42L62 200C66 226 56 240 44 246V420Z',
      skin,
    ) +
    [120, 143, 166, 189].map((y) => line(`M50 ${y}H42`, skin, 15)).join('') +
    path('M-28 420V246H52V420Z', orange) +
    box(-33, 236, 90, 16, 7, shade(orange, 0.1))
  );
};

/** Stretching and lifting at home. */
export const training = () => {
  const weight = (x: number, y: number) =>
    at(
      x,
      y,
      line('M-12 0H12', colors.grey, 5) +
        box(-20, -11, 9, 22, 3, ink) +
        box(11, -11, 9, 22, 3, ink),
    );
  return (
    ground(tint(orange, 0.16), tint(wood, 0.48), 190) +
    dot(0, 104, 94, '#fff', 'opacity=".5"') +
    pane(-204, 34, 78, 88) +
    plant(182, 208, 1.5) +
    box(-96, 205, 192, 10, 5, tint(lilac, 0.75)) +
    line('M-11 146-26 176-24 200', ink, 17) +
    line('M11 146 26 176 24 200', ink, 17) +
    box(-40, 198, 26, 11, 5, coral) +
    box(14, 198, 26, 11, 5, coral) +
    line('M-26 96-56 92-56 60', skin, 12) +
    line('M26 96 56 92 56 60', skin, 12) +
    line('M-24 95-34 94M24 95 34 94', green, 15) +
    weight(-56, 52) +
    weight(56, 52) +
    dot(-56, 54, 7, skin) +
    dot(56, 54, 7, skin) +
    path('M-28 88C-20 82 20 82 28 88 30 108 20 124 21 148H-21C-20 124-30 108-28 88Z', green) +
    line('M0 84V74', skin, 13) +
    head(0, 56, { hair: 'short', size: 1.3 }) +
    line('M-21 46C-10 40 10 40 21 46', coral, 5)
  );
};
