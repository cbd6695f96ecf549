import { kit } from './care';
import { arm, person } from './people';
import { at, box, colors, dot, ground, line, oval, path, shade, tint } from './shapes';
import { bowl } from './things';

const { blue, brown, coral, ink, lilac, sky, wood, yellow } = colors;

/** From 0 to 1 between two moments, gently at both ends. */
const grow = (now: number, from: number, to: number) => {
  const part = Math.min(1, Math.max(0, (now - from) / (to - from)));
  return part * part * (3 - 2 * part);
};

const words = (x: number, y: number, size: number, text: string, color = ink) =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="600" text-anchor="middle" fill="${color}" font-family="PingFang SC, Noto Sans CJK SC, sans-serif">${text}</text>`;

const room = (wall: string) =>
  ground(tint(wall, 0.2), tint(wood, 0.42), 226) + dot(0, 148, 104, '#fff', 'opacity=".6"');

interface Tube {
  /** How high the liquid stands, 1 being the mark. */
  level: number;
  /** How much of it is the liquid from the cap. */
  mixed?: number;
  angle?: number;
  /** What sits on the tube, drawn from its mouth. */
  top?: string;
}

/** The tube in close-up, its foot on 0,0. Its liquid stays level when it is tilted. */
const closeUp = ({ level, mixed = 0, angle = 0, top = '' }: Tube) => {
  const inside = 'M-21-122H21V-21A21 21 0 0 1-21-21Z';
  const height = 66 * level + 16 * mixed;
  return at(
    0,
    -62,
    at(
      0,
      62,
      `<clipPath id="inside"><path d="${inside}"/></clipPath>` +
        path('M-24-124H24V-22A24 24 0 0 1-24-22Z', '#fff') +
        path(inside, tint(sky, 0.14)) +
        `<g clip-path="url(#inside)">${at(0, -height, `<g transform="rotate(${-angle})">${box(-90, 0, 180, 190, 0, tint(sky, 0.45))}${box(-90, 0, 180, 190, 0, tint(blue, 0.6), `opacity="${mixed}"`)}${box(-90, 0, 180, 3, 0, '#fff', 'opacity=".6"')}</g>`)}</g>` +
        line('M8-66H21M13-54H21M13-78H21', coral, 2.4) +
        path('M12-122H21V-21A21 21 0 0 1 12-3Z', ink, 'opacity=".05"') +
        at(0, -124, top),
    ),
    1,
    angle,
  );
};

const funnel =
  path('M-42-46H42L22 0V8H-22V0Z', sky) +
  oval(0, -46, 42, 7, tint(sky, 0.5)) +
  path('M22-46H42L22 0V8H12Z', ink, 'opacity=".08"');

/** `turned` moves its ridges, as if it were screwed on. */
const cap = (turned: number) => {
  const ridges = Array.from({ length: 9 }, (_, index) => {
    const x = 29 * Math.sin(((index + (turned % 1)) / 9 - 0.5) * Math.PI);
    return `M${x} -20V6`;
  });
  return (
    box(-30, -28, 60, 42, 7, blue) +
    line(ridges.join(''), tint(blue, 0.65), 2.4) +
    box(-30, -28, 60, 8, 4, tint(blue, 0.8))
  );
};

const drop = (x: number, y: number, color = tint(sky, 0.8)) =>
  path(
    `M${x} ${y - 9}C${x + 8} ${y + 2} ${x + 5} ${y + 8} ${x} ${y + 8}S${x - 8} ${y + 2} ${x} ${y - 9}Z`,
    color,
  );

const opening = () => at(0, 8, kit(), 1.09);

const waiting = (now: number) => {
  const turned = 180 * grow(now, 0.6, 3.2);
  const no = (x: number) =>
    dot(x + 26, 160, 13, coral) + line(`M${x + 21} 155l10 10m0-10l-10 10`, '#fff', 3.4);
  const minutes = Array.from(
    { length: 12 },
    (_, index) =>
      `<path transform="rotate(${index * 30})" d="M0-56V-50" stroke="${tint(ink, 0.45)}" stroke-width="3" stroke-linecap="round"/>`,
  );
  const end = (turned * Math.PI) / 180;
  const sector = `M0 0V-46A46 46 0 0 1 ${46 * Math.sin(end)} ${-46 * Math.cos(end)}Z`;
  return (
    room(yellow) +
    at(
      0,
      148,
      dot(0, 0, 72, blue) +
        dot(0, 0, 63, '#fff') +
        path(sector, tint(sky, 0.35)) +
        minutes.join('') +
        line('M0 0V-44', ink, 5) +
        `<g transform="rotate(${turned})">${line('M0 8V-46', coral, 4)}</g>` +
        dot(0, 0, 6, ink),
    ) +
    at(
      -146,
      226,
      path('M-24-52H24L19 0H-19Z', '#fff') + path('M-21-34H21L18 0H-18Z', tint(sky, 0.55)),
      1,
    ) +
    bowl(146, 226, '#ffffff', tint(yellow, 0.8), 1.5) +
    no(-146) +
    no(146)
  );
};

const spitting = (now: number) => {
  const level = grow(now, 0.8, 5.2);
  const fall = (now * 1.3) % 1;
  const isFilling = now > 0.5 && now < 5;
  return (
    ground(tint(sky, 0.24), tint(wood, 0.42), 226) +
    person(-112, 116, tint(lilac, 0.85), {
      hair: 'long',
      hairColor: brown,
      turn: 0.7,
      size: 1.9,
      angle: 4,
    }) +
    at(
      -100,
      138 + Math.sin(now * 4) * 0.8,
      path('M-13 0H13L7 13H-7Z', sky) +
        path('M-7 13H7V44A7 7 0 0 1-7 44Z', '#fff') +
        box(-7, 44 - 18 * level, 14, 18 * level, 0, tint(sky, 0.5)) +
        box(-4, 22, 8, 12, 1, tint(blue, 0.35)),
    ) +
    arm('M-66 206C-58 226-74 206-86 186', shade(tint(lilac, 0.85), 0.08), [-93, 176], 21) +
    dot(104, 152, 98, '#fff') +
    `<clipPath id="lens"><circle cx="104" cy="152" r="92"/></clipPath><g clip-path="url(#lens)">${
      box(0, 40, 220, 220, 0, tint(sky, 0.16)) +
      at(104, 236, closeUp({ level, top: funnel }), 0.98) +
      (isFilling ? drop(104, 112 + fall * (118 - 66 * level)) : '')
    }</g>` +
    (level > 0.97 ? dot(160, 168, 14, '#5aa83a') + line('M153 168l5 6 9-11', '#fff', 3.6) : '')
  );
};

const closing = (now: number) => {
  const lifted = grow(now, 0.3, 1.3);
  const lowered = grow(now, 1.3, 2.2);
  const turned = grow(now, 2.2, 3.6) * 4;
  const mixed = grow(now, 2.6, 4.2);
  const fall = (now * 1.6) % 1;
  return (
    room(lilac) +
    (lifted < 1 ? at(lifted * 150, 102 - lifted * 70, funnel, 1, lifted * 40) : '') +
    at(0, 226, closeUp({ level: 1, mixed, top: at(0, -130 * (1 - lowered), cap(turned)) })) +
    (mixed > 0.02 && mixed < 0.9
      ? drop(-5, 124 + fall * 26, blue) + drop(7, 116 + fall * 30, blue)
      : '') +
    (turned > 0 && turned < 4
      ? line('M44 84C58 94 58 108 44 116M44 116l11-1M44 116l3-10', coral, 4)
      : '')
  );
};

const shaking = (now: number) => {
  const swings = Math.min(5, Math.max(0, now - 0.4) / 0.62);
  const angle = swings < 5 ? 38 * Math.sin(swings * 2 * Math.PI) : 0;
  const counted = [0, 1, 2, 3, 4].map((index) =>
    dot(index * 20 - 40, 246, 6, index < Math.floor(swings + 0.05) ? blue : tint(ink, 0.2)),
  );
  return (
    room(sky) +
    at(0, 216, closeUp({ level: 1, mixed: 1, angle, top: cap(0) })) +
    line(
      'M-96 118C-106 138-106 160-96 180M96 118C106 138 106 160 96 180',
      tint(blue, 0.5),
      5,
      `opacity="${swings < 5 ? 1 : 0}"`,
    ) +
    counted.join('')
  );
};

const packing = (now: number) => {
  const sunk = grow(now, 0.4, 1.7);
  const shut = grow(now, 1.8, 2.6);
  const done = grow(now, 2.7, 3.1);
  return (
    room(yellow) +
    oval(0, 228, 118, 8, ink, 'opacity=".12"') +
    path(
      `M-96 142L${-84 - 8 * shut} ${86 + 50 * shut}H${84 + 8 * shut}L96 142Z`,
      shade(blue, 0.1),
    ) +
    path('M-96 142H96V170H-96Z', tint(ink, 0.3)) +
    (shut < 1 ? at(0, 134 + sunk * 88, closeUp({ level: 1, mixed: 1, top: cap(0) }), 0.52) : '') +
    path('M-100 142H100L94 222a6 6 0 0 1-6 6H-88a6 6 0 0 1-6-6Z', '#fff') +
    path('M-98 166H98L97 180H-97Z', blue) +
    line('M-66 198H-10M-66 210H-34', tint(blue, 0.35), 5) +
    (shut > 0 ? box(-104, 132, 208, 16, 5, blue, `opacity="${shut}"`) : '') +
    at(
      62,
      200,
      dot(0, 0, 20, '#5aa83a') + line('M-9 0l6 7 12-14', '#fff', 4.5),
      Math.max(0.001, done),
    )
  );
};

const steps: [number, string, (now: number) => string][] = [
  [2.6, '唾液采集，几分钟就完成', opening],
  [4, '采样前 30 分钟，不吃东西也不喝水', waiting],
  [6.2, '将唾液吐到刻度线，气泡不算在内', spitting],
  [4.8, '取下漏斗，拧紧管盖，放出保存液', closing],
  [4.2, '上下摇匀 5 次', shaking],
  [4.6, '放回盒中，预约快递寄回', packing],
];

export const filmSize = [480, 270] as const;
export const filmSeconds = steps.reduce((sum, [seconds]) => sum + seconds, 0);

const drawStep = (index: number, now: number) => {
  const [, text, show] = steps[index];
  const length = [...text].reduce((sum, letter) => sum + (letter > 'z' ? 14.5 : 7), 0);
  const width = length + (index ? 56 : 36);
  const number =
    dot(-width / 2 + 18, 28, 11, blue) + words(-width / 2 + 18, 33, 14, `${index}`, '#fff');
  return (
    show(now) +
    box(-width / 2, 12, width, 32, 16, '#fff') +
    (index ? number : '') +
    words(index ? 12 : 0, 33.5, 14.5, text)
  );
};

/** How a sample is taken, as it looks after so many seconds. */
export const filmPicture = (seconds: number) => {
  let now = seconds;
  let index = 0;
  while (index < steps.length - 1 && now >= steps[index][0]) now -= steps[index++][0];
  const fading = index ? 1 - grow(now, 0, 0.4) : 0;
  const before = fading
    ? `<g opacity="${fading}">${drawStep(index - 1, steps[index - 1][0])}</g>`
    : '';
  const [width, height] = filmSize;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${-width / 2} 0 ${width} ${height}" width="${width * 2}" height="${height * 2}">${drawStep(index, now)}${before}</svg>`;
};
