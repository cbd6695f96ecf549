import { arm, coat, person } from './people';
import { at, box, colors, dot, ground, line, oval, path, shade, tint } from './shapes';
import { cloud, helix, pane, plant, tree, tube } from './things';

const { blue, coral, green, ink, lilac, orange, sky, wood, yellow } = colors;

/** A scientist at the bench. */
export const laboratory = () => {
  const bottle = (x: number, color: string) =>
    path(`M${x - 4} 66h8v8l5 6v18h-18V80l5-6Z`, tint(color, 0.75)) + box(x - 5, 62, 10, 6, 2, ink);
  const microscope =
    line('M2-62C42-60 42-20 22-10', blue, 9) +
    box(-26, -8, 62, 8, 4, ink) +
    box(-28, -26, 36, 5, 2.5, ink) +
    at(
      2,
      -54,
      box(-6, -34, 12, 9, 3, ink) +
        box(-8, -26, 16, 36, 5, tint(blue, 0.55)) +
        box(2, -26, 6, 36, 4, tint(blue, 0.75)) +
        box(-5, 10, 10, 8, 2, ink),
      1,
      -20,
    );
  const rack =
    [-24, -8, 8, 24]
      .map((x, index) => tube(x, -2, 0.62, 0, [sky, yellow, sky, coral][index]))
      .join('') +
    box(-36, -22, 72, 22, 4, tint(blue, 0.72)) +
    box(-36, -22, 72, 5, 2.5, tint(blue, 0.45));
  return (
    ground(tint(blue, 0.16), tint(blue, 0.3), 190) +
    box(-196, 98, 92, 6, 3, '#fff') +
    bottle(-180, orange) +
    bottle(-152, sky) +
    bottle(-124, green) +
    box(112, 42, 88, 62, 7, ink) +
    box(117, 47, 78, 52, 4, tint(ink, 0.85)) +
    at(156, 73, helix(0, -30, 2, [sky, yellow]), 0.75, -90) +
    person(
      12,
      70,
      '#fff',
      { hair: 'bun', turn: -0.9, size: 1.6, glasses: true, angle: -4 },
      { over: coat(tint(sky, 0.8)) },
    ) +
    box(-400, 186, 800, 300, 0, tint(blue, 0.42)) +
    box(-400, 186, 800, 8, 0, '#fff') +
    line('M-118 212H-10M10 212H118M-300 212H-138M138 212H300', tint(blue, 0.6), 3) +
    arm('M-26 126c-14 16-14 34-22 46', '#fff', [-50, 176], 17) +
    line('M-17 128c-10 14-12 24-17 34', tint(ink, 0.16), 1.6) +
    at(-72, 186, microscope, 1.12) +
    at(76, 186, rack, 1.05) +
    path('M-178 186l14-36v-16h16v16l14 36Z', '#fff') +
    path('M-172 186l8-20h16l8 20Z', tint(green, 0.75)) +
    box(-168, 130, 24, 5, 2.5, tint(ink, 0.4)) +
    plant(178, 186, 1)
  );
};

/** The collection kit, just opened. */
export const kit = () =>
  ground(tint(sky, 0.22), tint(wood, 0.45), 158) +
  dot(6, 96, 84, '#fff', 'opacity=".5"') +
  plant(-168, 176, 1.5) +
  box(148, 128, 58, 48, 5, tint(yellow, 0.6)) +
  box(148, 128, 58, 9, 4, yellow) +
  oval(6, 210, 112, 8, ink, 'opacity=".12"') +
  // lid behind, tray, front
  path('M-78 110-66 44H70L82 110Z', blue) +
  path('M-66 104-57 54H61L70 104Z', tint(blue, 0.82)) +
  helix(-28, 72, 2, ['#ffffff', tint(sky, 0.6)], 0.95, -90) +
  path('M-86 110H90V150H-86Z', tint(ink, 0.25)) +
  tube(-42, 146, 1.05, -6) +
  at(
    14,
    138,
    box(-24, -44, 48, 60, 4, '#fff') + line('M-15-32H8M-15-24H15M-15-16H2', tint(blue, 0.4), 3.5),
    1,
    5,
  ) +
  at(
    62,
    142,
    path('M-14-46H14L8-24V6H-8V-24Z', tint(sky, 0.75)) + oval(0, -46, 14, 4, tint(sky, 0.4)),
  ) +
  path('M-92 128H96L90 200a7 7 0 0 1-7 7H-79a7 7 0 0 1-7-7Z', '#fff') +
  path('M60 128H96L90 200a7 7 0 0 1-7 7H62Z', tint(blue, 0.1)) +
  path('M-90 150H94L93 162H-89Z', blue) +
  line('M-60 182H-10M-60 192H-30', tint(blue, 0.35), 4);

/** The courier who brings or fetches a parcel. */
export const parcel = () => {
  const van =
    box(-58, -84, 84, 70, 7, '#fff') +
    path('M24-62H46L66-36V-14H24Z', blue) +
    path('M32-54H43L56-36H32Z', tint(sky, 0.5)) +
    box(-58, -40, 82, 9, 0, blue) +
    box(-60, -18, 128, 8, 3, ink) +
    dot(-32, -10, 12, ink) +
    dot(-32, -10, 5, '#fff') +
    dot(44, -10, 12, ink) +
    dot(44, -10, 5, '#fff');
  return (
    ground(tint(sky, 0.24), tint(blue, 0.28), 186) +
    cloud(-90, 48, 0.9) +
    cloud(154, 44, 1.1) +
    path(
      'M-400 186V120H-340V90H-280V130H-220V84H-160V112H-104V74H-50V186ZM50 186V86H104V120H150V76H206V110H260V90H330V186Z',
      tint(blue, 0.2),
    ) +
    tree(-186, 188, 1.25) +
    at(116, 194, van, 1.15) +
    tree(206, 192, 1.1, shade(green, 0.12)) +
    person(
      -14,
      74,
      blue,
      { hair: 'cap', turn: 0.6, size: 1.65 },
      { over: path('M-10 22-1 40 10 22C5 27-5 27-10 22Z', tint(yellow, 0.9)) },
    ) +
    path('M-42 64C-44 32 16 30 16 62Z', blue) +
    path('M-20 61C2 54 28 56 36 66 24 70-4 68-20 66Z', shade(blue, 0.25)) +
    dot(-4, 50, 5, '#fff') +
    box(-62, 150, 96, 74, 5, wood) +
    box(-62, 150, 96, 12, 5, tint(wood, 0.75)) +
    box(-24, 150, 20, 74, 0, tint(yellow, 0.55)) +
    box(4, 190, 22, 18, 2, '#fff') +
    line('M8 195h14M8 200h9', tint(ink, 0.4), 2) +
    arm('M-54 140c-14 18-18 38-8 54', shade(blue, 0.12), [-58, 196], 17) +
    arm('M26 140c14 16 20 34 12 50', shade(blue, 0.12), [34, 194], 17)
  );
};

/** A talk with the doctor. */
export const doctor = () => {
  const board =
    box(0, 0, 50, 62, 5, '#fff') +
    path('M25 46C12 38 8 32 8 26c0-9 13-11 17-3 4-8 17-6 17 3 0 6-4 12-17 20Z', tint(coral, 0.75));
  return (
    ground(tint(green, 0.2), tint(wood, 0.5), 196) +
    pane(-208, 34, 84, 84) +
    at(-26, 30, board) +
    plant(192, 196, 1.55) +
    person(
      -66,
      84,
      '#fff',
      { hair: 'parted', turn: 0.9, size: 1.5, glasses: true },
      { over: coat(tint(blue, 0.85)) },
    ) +
    line('M-82 116c-2 26 8 34 16 34s16-12 14-34', ink, 3.2) +
    dot(-66, 151, 5, ink) +
    person(68, 88, tint(coral, 0.85), {
      hair: 'bob',
      hairColor: colors.brown,
      turn: -0.9,
      size: 1.45,
    }) +
    box(-400, 190, 800, 300, 0, wood) +
    box(-400, 190, 800, 9, 0, tint(wood, 0.7)) +
    at(0, 190, path('M-26 0-18-8H24L32 0Z', '#fff') + line('M-8-4H16', tint(blue, 0.5), 2)) +
    arm('M-32 142c14 10 20 22 18 36', '#fff', [-14, 180], 16) +
    line('M-40 146c10 8 15 16 17 26', tint(ink, 0.16), 1.6) +
    line('M-13 182-4 166', blue, 3.5) +
    arm('M102 146c2 18-8 28-28 34', shade(tint(coral, 0.85), 0.08), [70, 182], 16) +
    at(-118, 190, path('M-12-22H12L9 0H-9Z', '#fff') + line('M12-17c9-1 9 11-1 10', '#fff', 3.5)) +
    at(128, 190, box(-16, -12, 32, 12, 2, lilac) + box(-13, -20, 28, 8, 2, sky))
  );
};
