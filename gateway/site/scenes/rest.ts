import { arm, person } from './people';
import { at, box, colors, dot, ground, line, oval, path, shade, tint } from './shapes';
import { pane, plant } from './things';

const { blue, brown, coral, green, grey, ink, lilac, skin: bare, sky, wood, yellow } = colors;

/** A woman asleep, from above. */
export const sleep = () => {
  const night = shade(lilac, 0.35);
  const sheet = tint(lilac, 0.22);
  const stars = [-64, -22, 22, 64, -43, 0, 43, -64, -22, 22, 64]
    .map((x, index) =>
      dot(x, 164 + Math.floor((index + (index > 3 ? 1 : 0)) / 4) * 26, 3, '#fff', 'opacity=".7"'),
    )
    .join('');
  const table = (x: number, things: string) =>
    at(x, 58, box(-27, -30, 54, 60, 7, shade(wood, 0.2)) + things);
  return (
    box(-400, -300, 800, 900, 0, night) +
    oval(0, 140, 150, 150, tint(lilac, 0.8), 'opacity=".35"') +
    table(
      -146,
      dot(0, 0, 40, yellow, 'opacity=".25"') +
        dot(0, 0, 20, tint(yellow, 0.75)) +
        dot(0, 0, 8, '#fff'),
    ) +
    table(
      146,
      box(-17, -16, 24, 32, 3, tint(sky, 0.7)) +
        box(-13, -12, 16, 3, 1, '#fff') +
        dot(15, 14, 8, '#fff') +
        dot(15, 14, 5, tint(sky, 0.4)),
    ) +
    box(-104, 4, 208, 420, 16, shade(wood, 0.1)) +
    box(-96, 20, 192, 420, 12, '#fff') +
    box(-72, 28, 144, 74, 24, sheet) +
    box(-66, 33, 132, 62, 20, tint(lilac, 0.12)) +
    path(
      'M-27 74C-40 34 30 22 36 66 46 82 58 84 62 96 40 112 30 104 18 96L-16 104C-30 106-38 92-27 74Z',
      colors.hair,
    ) +
    person(
      2,
      74,
      tint(sky, 0.6),
      { hair: 'bun', eyes: 'closed', size: 1.45, angle: -8 },
      { depth: 60 },
    ) +
    path('M-100 136C-60 120-30 130 0 126S70 120 100 136V440H-100Z', blue) +
    path(
      'M-100 136C-60 120-30 130 0 126S70 120 100 136V156C70 140 30 146 0 146S-60 140-100 156Z',
      tint(blue, 0.35),
    ) +
    arm('M-32 124C-38 140-18 146-2 142', tint(sky, 0.72), [6, 141], 14) +
    stars
  );
};

/** Care for the skin before the mirror. */
export const skin = () => {
  const flask = (x: number, w: number, h: number, color: string, lid: string) =>
    box(x - w / 2, 206 - h, w, h, 5, color) +
    box(x - w * 0.28, 196 - h, w * 0.56, 12, 2, lid) +
    box(x - w / 2 + 4, 206 - h * 0.62, w - 8, h * 0.3, 2, '#fff', 'opacity=".7"');
  const cream = (x: number, y: number) => oval(x, y, 5, 3.4, '#fff');
  return (
    ground(tint(coral, 0.2), tint(coral, 0.32), 206) +
    dot(0, 96, 94, '#fff') +
    dot(0, 96, 86, tint(sky, 0.28)) +
    line('M-58 62-30 34M-62 84-8 30', '#fff', 5, 'opacity=".7"') +
    person(0, 96, tint(sky, 0.65), { hair: 'bun', hairColor: brown, eyes: 'closed', size: 1.85 }) +
    path('M-32 88C-42 40-20 26 2 26S42 44 32 88C24 72 12 66 0 66S-24 72-32 88Z', '#fff') +
    path('M-22 34C-20 8 12 6 24 22 30 34 22 46 8 44-4 42-14 40-22 34Z', '#fff') +
    line('M-24 70C-16 50 4 44 22 46M-18 36C-6 44 10 46 22 38', tint(ink, 0.16), 2.2) +
    cream(-15, 110) +
    cream(14, 112) +
    cream(0, 84) +
    arm('M52 196C62 172 50 150 34 132', tint(sky, 0.65), [27, 122], 18) +
    line('M27 122 20 113', bare, 8) +
    box(-400, 204, 800, 300, 0, tint(wood, 0.45)) +
    box(-400, 204, 800, 7, 0, tint(wood, 0.25)) +
    flask(-94, 26, 46, tint(green, 0.75), '#fff') +
    flask(-66, 20, 30, tint(yellow, 0.75), wood) +
    flask(100, 30, 24, coral, tint(coral, 0.5)) +
    plant(-172, 206, 1.2) +
    flask(164, 28, 58, tint(sky, 0.8), '#fff') +
    flask(194, 22, 40, tint(lilac, 0.7), '#fff')
  );
};

/** A quiet hour with a book. */
export const reading = () => {
  const spines = (x: number, y: number) =>
    [coral, sky, yellow, blue, green, lilac]
      .map((color, index) =>
        box(
          x + index * 10,
          y - 30 - (index % 3) * 4,
          8.5,
          30 + (index % 3) * 4,
          1,
          tint(color, 0.8),
        ),
      )
      .join('');
  const shelf = (x: number, y: number) => spines(x, y) + box(x - 8, y, 78, 5, 2, '#fff');
  return (
    ground(tint(green, 0.24), tint(wood, 0.45), 204) +
    shelf(-196, 72) +
    shelf(-196, 134) +
    pane(132, 36, 78, 90) +
    line('M92 204V50', ink, 4) +
    box(76, 200, 32, 6, 3, ink) +
    path('M76 52 68 86H116L108 52Z', yellow) +
    path('M68 86H116L142 204H42Z', '#fff', 'opacity=".22"') +
    box(-78, 66, 132, 130, 30, shade(green, 0.22)) +
    person(
      -12,
      76,
      tint(yellow, 0.9),
      { hair: 'bob', hairColor: brown, size: 1.5, turn: 0.2 },
      { depth: 70 },
    ) +
    box(-66, 178, 108, 26, 8, shade(green, 0.12)) +
    line('M-29 194V210M5 194V210', blue, 19) +
    path('M-42 222a8 8 0 0 1 8-8h14v12h-22ZM18 222a8 8 0 0 0-8-8h-14v12h22Z', '#fff') +
    box(-46, 174, 68, 32, 15, blue) +
    box(-94, 128, 34, 80, 15, green) +
    box(36, 128, 34, 80, 15, green) +
    arm('M-47 130C-58 150-54 164-42 168', shade(tint(yellow, 0.9), 0.08), [-36, 166], 16) +
    arm('M23 130C34 150 30 164 18 168', shade(tint(yellow, 0.9), 0.08), [12, 166], 16) +
    path(
      'M-12 134C-22 126-38 126-48 130V172C-38 168-22 168-12 176-2 168 14 168 24 172V130C14 126-2 126-12 134Z',
      coral,
    ) +
    line('M-12 135V174', shade(coral, 0.25), 2) +
    plant(-116, 206, 0.9)
  );
};

/** Grandparents with the old album. */
export const album = () => {
  const frame = (x: number, y: number, w: number, h: number, view: string) =>
    box(x, y, w, h, 4, '#fff') + box(x + 6, y + 6, w - 12, h - 12, 1, tint(view, 0.45));
  const photo = (x: number, y: number, angle: number, color: string) =>
    at(
      x,
      y,
      box(-15, -12, 30, 24, 2, '#fff') +
        box(-12, -9, 24, 18, 1, tint(color, 0.5)) +
        dot(0, -2, 4, bare) +
        path('M-8 9C-8 0 8 0 8 9Z', color),
      1,
      angle,
    );
  return (
    ground(tint(yellow, 0.24), tint(wood, 0.5), 214) +
    frame(-28, 8, 34, 42, sky) +
    frame(16, 16, 30, 26, green) +
    frame(-190, 34, 52, 40, coral) +
    frame(150, 30, 42, 52, sky) +
    box(-116, 92, 232, 130, 28, tint(blue, 0.72)) +
    box(-136, 140, 36, 84, 16, blue) +
    box(100, 140, 36, 84, 16, blue) +
    person(-46, 82, lilac, { hair: 'bun', hairColor: grey, turn: 0.7, size: 1.5, angle: 5 }) +
    person(46, 78, shade(green, 0.2), {
      hair: 'thin',
      hairColor: grey,
      turn: -0.7,
      glasses: true,
      size: 1.55,
      angle: -5,
    }) +
    path(
      'M0 158C-24 148-60 148-82 154V214C-60 208-24 208 0 218 24 208 60 208 82 214V154C60 148 24 148 0 158Z',
      shade(coral, 0.15),
    ) +
    path(
      'M0 160C-24 151-56 151-76 156V207C-56 203-24 203 0 212 24 203 56 203 76 207V156C56 151 24 151 0 160Z',
      '#fff',
    ) +
    line('M0 161V210', tint(ink, 0.2), 2) +
    photo(-52, 174, -4, blue) +
    photo(-22, 188, 5, coral) +
    photo(24, 176, 4, green) +
    photo(54, 190, -4, lilac) +
    arm('M-84 138C-98 160-98 184-86 194', shade(lilac, 0.1), [-80, 194], 17) +
    arm('M86 136C100 160 100 184 88 194', shade(green, 0.28), [82, 194], 17) +
    plant(184, 214, 1.4)
  );
};
