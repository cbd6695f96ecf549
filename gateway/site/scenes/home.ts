import { arm, person } from './people';
import { at, box, colors, dot, ground, line, oval, path, shade, tint } from './shapes';
import { bowl, pane, plant } from './things';

const { blue, coral, green, grey, ink, orange, sky, wood, yellow } = colors;

const leaf = (x: number, y: number, angle: number, size: number, color: string) =>
  at(
    x,
    y,
    path('M0 0C-16-8-18-30 0-46 18-30 16-8 0 0Z', color) + line('M0-4V-36', tint(green, 0.45), 1.6),
    size,
    angle,
  );

const tomato = (x: number, y: number, r: number) =>
  dot(x, y, r, coral) +
  dot(x, y, r * 0.72, tint(coral, 0.6)) +
  line(`M${x - r * 0.4} ${y}h${r * 0.8}M${x} ${y - r * 0.4}v${r * 0.8}`, coral, 2);

/** A laid table from above. */
export const meal = () =>
  box(-400, -300, 800, 900, 0, tint(yellow, 0.2)) +
  box(-118, 18, 236, 204, 16, tint(blue, 0.2)) +
  box(-110, 26, 220, 188, 11, 'none', `stroke="#fff" stroke-width="1.500" stroke-dasharray="5 5"`) +
  oval(-10, 126, 82, 82, ink, 'opacity=".1"') +
  dot(-12, 120, 81, '#fff') +
  dot(-12, 120, 65, tint(blue, 0.07)) +
  leaf(-40, 132, -78, 0.95, green) +
  leaf(-36, 126, -38, 1.1, shade(green, 0.2)) +
  leaf(-24, 120, -8, 1.1, green) +
  leaf(-46, 146, -112, 0.8, shade(green, 0.12)) +
  path('M-26 160C-32 138-6 116 24 116c18 0 22 16 10 28-14 16-52 36-60 16Z', orange) +
  line(
    'M-14 152c4-8 14-18 22-22M0 156c4-8 14-16 20-22M16 148c2-4 6-8 10-12',
    tint(orange, 0.45),
    3,
  ) +
  at(
    18,
    88,
    oval(0, 0, 17, 21, '#fff') +
      oval(0, 0, 17, 21, 'none', `stroke="${tint(ink, 0.14)}" stroke-width="1.500"`) +
      dot(0, 3, 9.5, yellow),
    1,
    28,
  ) +
  tomato(-44, 166, 10) +
  tomato(40, 164, 8.5) +
  tomato(-8, 76, 8) +
  line('M88 52 92 192', shade(wood, 0.25), 5) +
  line('M102 52 100 192', shade(wood, 0.25), 5) +
  line('M88 52 88.600 74M102 52 101.700 74', coral, 5) +
  dot(-172, 84, 40, '#fff') +
  dot(-172, 84, 33, tint(wood, 0.5)) +
  line('M-186 76h8M-172 92h9M-164 72h7M-184 96h6M-176 68h5', '#fff', 5) +
  dot(170, 78, 30, '#fff', 'opacity=".75"') +
  dot(170, 78, 23, tint(sky, 0.4)) +
  path(
    'M158 70a14 14 0 0 1 16-8',
    'none',
    'stroke="#fff" stroke-width="4" stroke-linecap="round"',
  ) +
  at(
    172,
    176,
    dot(0, 0, 25, orange) +
      dot(0, 0, 20, tint(orange, 0.5)) +
      line('M0-16V16M-14-8 14 8M-14 8 14-8', '#fff', 2.5),
  ) +
  leaf(-178, 206, 30, 0.9, green);

/** Three generations at dinner. */
export const family = () => {
  const lamp =
    line('M0-300V22', ink, 2.5) +
    path('M-36 50C-34 30-20 20 0 20S34 30 36 50Z', yellow) +
    path('M-36 50H36L96 240H-96Z', '#fff', 'opacity=".28"');
  const dish = (x: number, food: string) =>
    oval(x, 178, 27, 7, '#fff') + path(`M${x - 19} 176c4-13 34-13 38 0Z`, food);
  return (
    ground(tint(yellow, 0.22), tint(wood, 0.5), 196) +
    pane(-206, 30, 74, 78) +
    box(140, 34, 54, 42, 4, '#fff') +
    path('M146 70l14-18 10 10 6-7 12 15Z', tint(green, 0.7)) +
    plant(206, 196, 1.3) +
    lamp +
    person(-142, 106, colors.lilac, { hair: 'bun', hairColor: grey, turn: 0.8, size: 1.1 }) +
    person(142, 102, shade(green, 0.2), {
      hair: 'thin',
      hairColor: grey,
      turn: -0.8,
      glasses: true,
      size: 1.1,
    }) +
    person(-68, 88, tint(coral, 0.85), {
      hair: 'long',
      hairColor: colors.brown,
      turn: 0.7,
      size: 1.25,
    }) +
    person(68, 84, blue, { hair: 'short', turn: -0.7, size: 1.28 }) +
    person(0, 118, yellow, { hair: 'tails', hairColor: colors.brown, size: 1.08 }) +
    box(-400, 172, 800, 300, 0, wood) +
    box(-400, 172, 800, 10, 0, tint(wood, 0.7)) +
    dish(-70, tint(green, 0.95)) +
    dish(66, orange) +
    bowl(0, 186, tint(sky, 0.6), '#fff', 1.1) +
    bowl(-130, 186, '#fff', tint(wood, 0.4), 0.9) +
    bowl(130, 186, '#fff', tint(wood, 0.4), 0.9) +
    arm('M-98 142c-4 14 2 22 16 26', shade(tint(coral, 0.85), 0.08), [-78, 170]) +
    arm('M100 140c4 14-2 22-16 26', shade(blue, 0.12), [78, 170])
  );
};
