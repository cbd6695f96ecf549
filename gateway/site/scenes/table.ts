import { arm, person } from './people';
import { at, box, colors, dot, ground, line, oval, path, shade, tint } from './shapes';
import { helix, pane, plant } from './things';

const { blue, coral, green, grey, ink, lilac, orange, sky, wood, yellow } = colors;

const heartShape = 'M0 14C-12 6-16 1-16-5c0-9 12-11 16-3 4-8 16-6 16 3 0 6-4 11-16 19Z';

/** Blood pressure, taken at home. */
export const heart = () => {
  const shirt = tint(blue, 0.8);
  const monitor =
    path('M-40 0-34-52a7 7 0 0 1 7-6H27a7 7 0 0 1 7 6L40 0Z', '#fff') +
    box(-27, -50, 54, 34, 4, tint(sky, 0.35)) +
    at(-13, -34, path(heartShape, coral), 0.62) +
    line('M2-34H7L10-42 14-26 17-34H22', blue, 2.6) +
    dot(0, -8, 4.5, coral) +
    dot(-14, -8, 3, tint(ink, 0.3)) +
    dot(14, -8, 3, tint(ink, 0.3));
  return (
    ground(tint(coral, 0.16), tint(wood, 0.5), 196) +
    pane(-204, 34, 78, 84) +
    at(62, 58, path(heartShape, tint(coral, 0.45)), 1.9) +
    at(100, 34, path(heartShape, tint(coral, 0.3)), 0.9) +
    plant(186, 200, 1.4) +
    person(-42, 84, shirt, { hair: 'thin', hairColor: grey, glasses: true, turn: 0.7, size: 1.6 }) +
    box(-400, 198, 800, 300, 0, wood) +
    box(-400, 198, 800, 9, 0, tint(wood, 0.7)) +
    line('M8 160C30 150 38 168 56 172', ink, 3) +
    at(80, 196, monitor, 1.05) +
    line('M-12 142-2 180', shade(shirt, 0.1), 21) +
    line('M0 190 36 201', colors.skin, 14) +
    dot(41, 202, 8.5, colors.skin) +
    dot(0, 187, 10, shade(shirt, 0.1)) +
    at(-6, 163, box(-15, -14, 30, 28, 6, ink) + box(-15, -4, 30, 5, 0, tint(ink, 0.75)), 1, -14) +
    at(-112, 202, path('M-13-26H13L10 0H-10Z', yellow) + line('M-13-20c-10-1-9 13 1 12', yellow, 4))
  );
};

/** What the doctor has prescribed. */
export const medicine = () => {
  const pill = (x: number, y: number, angle: number, color: string) =>
    at(x, y, box(-13, -6, 26, 12, 6, '#fff') + path('M0-6H7A6 6 0 0 1 7 6H0Z', color), 1, angle);
  const blister = [0, 1, 2, 3, 4, 5, 6, 7]
    .map((index) =>
      dot(
        -12 + (index % 2) * 24,
        -30 + Math.floor(index / 2) * 20,
        7.5,
        index === 1 ? tint(ink, 0.2) : coral,
      ),
    )
    .join('');
  const days = ['一', '二', '三', '四', '五', '六', '日']
    .map(
      (day, index) =>
        box(index * 26 - 91, -30, 24, 30, 4, index < 3 ? tint(sky, 0.55) : tint(blue, 0.75)) +
        `<text x="${index * 26 - 79}" y="-10" text-anchor="middle" font-size="13" font-weight="600" fill="#fff" font-family="PingFang SC, Noto Sans CJK SC, sans-serif">${day}</text>`,
    )
    .join('');
  return (
    ground(tint(sky, 0.25), tint(wood, 0.42), 150) +
    dot(0, 92, 82, '#fff', 'opacity=".5"') +
    plant(-176, 166, 1.5) +
    pane(140, 22, 80, 90) +
    oval(0, 176, 112, 9, ink, 'opacity=".1"') +
    // the bottle
    box(-76, 66, 68, 110, 12, orange) +
    box(-76, 66, 20, 110, 10, tint(orange, 0.75)) +
    box(-80, 44, 76, 27, 6, '#fff') +
    line('M-66 50V64M-54 50V64M-42 50V64M-30 50V64M-18 50V64', tint(ink, 0.18), 2.5) +
    box(-76, 96, 68, 52, 0, '#fff') +
    at(-42, 116, path('M-4-13H4V-4H13V4H4V13H-4V4H-13V-4H-4Z', coral), 0.85) +
    line('M-62 138H-22', tint(ink, 0.25), 4) +
    // water
    path('M20 84H70L65 176H25Z', '#fff', 'opacity=".85"') +
    path('M22 112H68L65 176H25Z', tint(sky, 0.6)) +
    oval(45, 112, 23, 5, tint(sky, 0.4)) +
    at(94, 136, box(-24, -44, 48, 88, 7, tint(grey, 0.75)) + blister, 0.92, 12) +
    at(0, 224, days, 1) +
    pill(-96, 178, 24, sky) +
    pill(-4, 184, -28, coral) +
    dot(36, 186, 7, '#fff') +
    line('M31 186H41', tint(ink, 0.25), 1.6) +
    at(170, 190, box(-30, -32, 60, 34, 4, lilac) + box(-24, -24, 26, 5, 2, '#fff'))
  );
};

/** A model of the double strand on a desk. */
export const dna = () =>
  ground(tint(blue, 0.18), tint(wood, 0.5), 194) +
  dot(0, 100, 92, '#fff', 'opacity=".6"') +
  pane(-208, 30, 80, 90) +
  // lamp
  line('M172 192V132L128 92', ink, 5) +
  path('M104 102C104 76 134 66 148 84Z', yellow) +
  box(152, 188, 40, 7, 3.5, ink) +
  box(-400, 192, 800, 300, 0, wood) +
  box(-400, 192, 800, 9, 0, tint(wood, 0.7)) +
  line('M0 28V188', tint(ink, 0.35), 3) +
  helix(0, 26, 4, [blue, coral], 1.25, 0) +
  box(-34, 180, 68, 13, 6, ink) +
  at(
    -78,
    192,
    box(-30, -12, 60, 12, 2, coral) +
      box(-26, -24, 54, 12, 2, '#fff') +
      box(-30, -24, 8, 12, 2, sky) +
      box(-24, -35, 48, 11, 2, green),
  ) +
  at(-82, 157, path('M-11-20H11L8 0H-8Z', '#fff') + line('M11-15c8-1 7 10 0 9', '#fff', 3)) +
  at(
    78,
    192,
    path('M-22-34H22L18 0H-18Z', tint(sky, 0.6)) +
      line('M-8-34-14-62M2-34 4-70M10-34 18-58', yellow, 4.5) +
      line('M2-34 4-70', coral, 4.5),
  ) +
  plant(-176, 192, 1.2);

/** The finished report, explained on a tablet. */
export const report = () => {
  const shirt = tint(yellow, 0.9);
  return (
    ground(tint(blue, 0.18), tint(wood, 0.5), 206) +
    pane(132, 30, 78, 90) +
    plant(-180, 210, 1.5) +
    person(0, 62, shirt, { hair: 'parted', turn: 0.2, size: 1.55 }) +
    box(-400, 208, 800, 300, 0, wood) +
    box(-400, 208, 800, 8, 0, tint(wood, 0.7)) +
    box(-58, 128, 116, 86, 9, ink) +
    box(-52, 134, 104, 74, 4, '#fff') +
    dot(-24, 171, 17, 'none', `stroke="${tint(blue, 0.2)}" stroke-width="8"`) +
    line('M-24 154A17 17 0 1 1-40 177', blue, 8) +
    line('M10 154H40M10 171H40M10 188H40', tint(blue, 0.2), 7) +
    line('M10 154H32', sky, 7) +
    line('M10 171H22', yellow, 7) +
    line('M10 188H36', green, 7) +
    arm('M-34 118C-54 136-66 158-62 180', shade(shirt, 0.08), [-58, 186], 18) +
    arm('M34 118C54 136 66 158 62 180', shade(shirt, 0.08), [58, 186], 18)
  );
};
