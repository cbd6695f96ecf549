import { arm, person } from './people';
import { at, box, colors, dot, ground, line, oval, path, shade, tint } from './shapes';
import { pane, plant } from './things';

const { blue, brown, coral, green, ink, lilac, orange, skin, sky, wood, yellow } = colors;

/** A woman who expects a child. */
export const pregnancy = () => {
  const dress = tint(coral, 0.78);
  const cot =
    path('M-34-44H34V-6H-34Z', '#fff') +
    line(
      'M-34-50V0M34-50V0M-20-44V-8M-6-44V-8M8-44V-8M22-44V-8M-36-44H36M-36-8H36',
      shade(wood, 0.08),
      4,
    ) +
    box(-32, -22, 64, 13, 4, tint(sky, 0.6));
  const mobile =
    line('M0-120V0M-20 0H20M-20 0V14M0 0V22M20 0V14', tint(ink, 0.5), 1.6) +
    dot(-20, 18, 6, yellow) +
    dot(0, 27, 6, coral) +
    dot(20, 18, 6, sky);
  return (
    ground(tint(lilac, 0.2), tint(wood, 0.45), 206) +
    dot(4, 112, 96, '#fff', 'opacity=".5"') +
    pane(-206, 36, 76, 88) +
    at(166, 208, cot, 1.3) +
    at(166, 60, mobile) +
    plant(-94, 208, 1) +
    person(
      -4,
      60,
      dress,
      { hair: 'long', hairColor: brown, turn: 0.9, eyes: 'closed', size: 1.45, angle: 6 },
      { depth: 60, width: 23 },
    ) +
    path(
      'M-37 119C-39 160-44 190-46 230V420H42V228C50 212 68 198 68 172 68 150 50 140 36 134 31 130 29 125 29 119Z',
      dress,
    ) +
    path(
      'M68 172C68 198 50 212 42 228V420H22C24 300 18 232 40 212 54 200 62 188 68 172Z',
      shade(dress, 0.08),
      'opacity=".6"',
    ) +
    arm('M-26 122C-42 160-24 194 20 201', shade(dress, 0.14), [32, 202], 17) +
    path('M41 183C31 177 28 173 28 168c0-7 10-8 13-2 3-6 13-5 13 2 0 5-3 9-13 15Z', '#fff')
  );
};

/** A child among its toys. */
export const child = () => {
  const bear = (() => {
    const fur = shade(wood, 0.08);
    return (
      oval(0, -20, 19, 21, fur) +
      oval(0, -18, 12, 14, tint(wood, 0.5)) +
      oval(-16, -5, 9, 7, fur) +
      oval(16, -5, 9, 7, fur) +
      oval(-19, -26, 6, 11, fur, 'transform="rotate(24 -19 -26)"') +
      oval(19, -26, 6, 11, fur, 'transform="rotate(-24 19 -26)"') +
      dot(-13, -62, 7, fur) +
      dot(13, -62, 7, fur) +
      dot(0, -50, 18, fur) +
      oval(0, -45, 8, 6, tint(wood, 0.5)) +
      dot(-7, -53, 2, ink) +
      dot(7, -53, 2, ink) +
      oval(0, -47, 2.6, 2, ink)
    );
  })();
  const block = (x: number, y: number, color: string, sign: string) =>
    box(x, y, 28, 28, 4, color) +
    box(x + 4, y + 4, 20, 20, 2, '#fff', 'opacity=".35"') +
    at(x + 14, y + 14, sign);
  return (
    ground(tint(sky, 0.25), tint(wood, 0.42), 176) +
    pane(-200, 30, 80, 84) +
    line('M-44 90A58 58 0 0 1 72 90', tint(coral, 0.5), 10) +
    line('M-33 90A47 47 0 0 1 61 90', tint(yellow, 0.6), 10) +
    line('M-22 90A36 36 0 0 1 50 90', tint(green, 0.6), 10) +
    oval(0, 214, 180, 24, tint(lilac, 0.4)) +
    oval(0, 214, 160, 18, tint(lilac, 0.25)) +
    at(-80, 214, bear, 1.15) +
    line('M-8 196C-18 214-30 214-38 212M18 196C28 214 40 214 48 212', blue, 21) +
    oval(-43, 210, 11, 12, '#fff') +
    oval(53, 210, 11, 12, '#fff') +
    person(
      5,
      106,
      yellow,
      { hair: 'short', hairColor: brown, size: 1.75 },
      { depth: 58, width: 21 },
    ) +
    path('M-26 176H36L32 210H-22Z', blue) +
    line('M-14 178V150M24 178V150', blue, 7) +
    arm('M-24 162C-36 176-34 184-26 190', shade(yellow, 0.06), [-20, 192], 15) +
    arm('M34 162C48 170 56 166 64 160', shade(yellow, 0.06), [70, 156], 15) +
    block(68, 186, coral, line('M-5 5 0-6 5 5M-3 1H3', '#fff', 2.5)) +
    block(98, 186, sky, dot(0, 0, 6, '#fff')) +
    block(78, 157, green, path('M0-7 7 6H-7Z', '#fff')) +
    dot(166, 196, 22, coral) +
    path(
      'M146 190C156 198 176 198 186 190 188 198 186 204 184 208 174 214 156 214 148 208 146 204 145 196 146 190Z',
      '#fff',
    ) +
    at(
      -166,
      214,
      box(-24, -26, 48, 18, 6, orange) +
        box(-4, -42, 26, 20, 5, sky) +
        dot(-13, -7, 8, ink) +
        dot(13, -7, 8, ink) +
        dot(-13, -7, 3, '#fff') +
        dot(13, -7, 3, '#fff'),
    ) +
    line('M0 0', skin, 1)
  );
};

/** A daughter brings her mother a present. */
export const gift = () => {
  const present =
    box(-36, -46, 72, 50, 5, tint(sky, 0.8)) +
    box(-41, -58, 82, 17, 5, sky) +
    box(-7, -58, 14, 62, 0, coral) +
    path('M0-58C-34-54-34-84-18-82-6-80-2-68 0-58 2-68 6-80 18-82 34-84 34-54 0-58Z', coral) +
    path(
      'M-6-62C-22-60-22-76-16-75-10-74-8-68-6-62ZM6-62C22-60 22-76 16-75 10-74 8-68 6-62Z',
      shade(coral, 0.2),
    ) +
    dot(0, -59, 6, shade(coral, 0.1));
  const bits = [
    [-30, 26, coral],
    [8, 16, yellow],
    [40, 34, sky],
    [-104, 30, green],
    [100, 24, lilac],
    [-150, 60, yellow],
    [150, 54, coral],
    [-8, 52, green],
    [-186, 28, sky],
    [190, 30, yellow],
  ] as const;
  return (
    ground(tint(yellow, 0.26), tint(coral, 0.3), 206) +
    bits
      .map(([x, y, color], index) =>
        at(x, y, index % 2 ? dot(0, 0, 4.5, color) : box(-4, -7, 8, 14, 3, color), 1, index * 37),
      )
      .join('') +
    plant(-182, 212, 1.5) +
    plant(182, 212, 1.3) +
    person(-62, 92, blue, { hair: 'long', hairColor: brown, turn: 0.9, size: 1.5 }) +
    person(64, 94, shade(green, 0.12), {
      hair: 'bob',
      hairColor: shade(colors.grey, 0.2),
      turn: -0.9,
      eyes: 'closed',
      size: 1.5,
    }) +
    at(2, 206, present, 1.05) +
    arm('M-82 146C-84 176-64 190-44 194', shade(blue, 0.12), [-36, 194], 18) +
    arm('M86 148C88 178 68 192 48 194', shade(green, 0.22), [40, 194], 18)
  );
};
