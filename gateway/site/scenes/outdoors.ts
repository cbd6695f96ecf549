import { head } from './people';
import { at, box, colors, ground, line, oval, path, shade, tint } from './shapes';
import { cloud, sun, tree } from './things';

const { blue, coral, green, ink, sky, wood, yellow } = colors;

/** A morning run in the park. */
export const runner = () => {
  const far = shade(colors.skin, 0.12);
  return (
    ground(tint(sky, 0.26), tint(green, 0.55), 170) +
    sun(-62, 56, 20) +
    cloud(74, 46, 1) +
    cloud(-168, 60, 1.1) +
    cloud(190, 78, 0.8) +
    path(
      'M-400 176C-260 112-180 116-110 150-40 104 60 110 130 148c80-34 160-30 270 8v60H-400Z',
      tint(green, 0.38),
    ) +
    tree(-96, 176, 1.1) +
    tree(-176, 180, 1.4, shade(green, 0.12)) +
    tree(98, 174, 1, shade(green, 0.12)) +
    tree(176, 180, 1.35) +
    path('M-400 190C-200 176 200 176 400 190V232H-400Z', tint(wood, 0.55)) +
    oval(2, 212, 46, 5, ink, 'opacity=".14"') +
    // the far arm and leg
    line('M12 96 36 112 52 92', far, 9) +
    line('M-4 140 30 152', ink, 15) +
    line('M30 152 28 186', far, 10) +
    path('M22 184h12l10 10c2 4-1 6-4 6H22Z', coral) +
    // the near leg
    line('M-4 140-16 172', shade(ink, 0), 16) +
    line('M-16 172-50 178', colors.skin, 11) +
    at(-54, 178, path('M-6-6H6L16 4c2 4-1 6-4 6H-6Z', coral), 1, 82) +
    path(
      'M-8 84C6 78 24 84 24 96 24 112 14 128 12 146-2 150-14 146-18 140-16 120-20 96-8 84Z',
      blue,
    ) +
    line('M4 84 8 74', colors.skin, 11) +
    line('M0 96-26 114', tint(blue, 0.82), 12) +
    line('M-26 114-4 128', colors.skin, 9) +
    head(16, 58, { hair: 'short', turn: 1, size: 1.15, angle: 6 }) +
    line('M-3 49C8 42 26 42 35 53', coral, 4)
  );
};

const house = (x: number, y: number, w: number, h: number, { door = false } = {}) => {
  const steps = (side: number) =>
    path(`M${side * w * 0.5} ${-h}V${-h - 12}H${side * w * 0.26}V${-h - 22}H0V${-h}Z`, '#fff') +
    box(side > 0 ? w * 0.24 : -w * 0.5 - 4, -h - 15, w * 0.26 + 4, 5, 1.5, ink) +
    box(side > 0 ? -1 : -w * 0.26 - 3, -h - 26, w * 0.26 + 4, 6, 1.5, ink);
  const window = (dx: number, dy: number) =>
    box(dx - 5, dy, 10, 11, 1, ink) + line(`M${dx} ${dy}v11`, '#fff', 1);
  return at(
    x,
    y,
    box(-w / 2, -h, w, h, 0, '#fff') +
      steps(-1) +
      steps(1) +
      path(`M${w * 0.28} ${-h - 10}H${w / 2}V0H${w * 0.28}Z`, tint(ink, 0.1)) +
      window(-w * 0.24, -h * 0.72) +
      window(w * 0.12, -h * 0.72) +
      (door
        ? path(`M-8 0V-20a8 8 0 0 1 16 0V0Z`, shade(wood, 0.3))
        : window(-w * 0.24, -h * 0.34) + window(w * 0.12, -h * 0.34)),
  );
};

/** The ancestors' village between hills and water. */
export const village = () =>
  ground(tint(yellow, 0.16), tint(sky, 0.42), 178) +
  sun(64, 50, 18) +
  path(
    'M-400 180C-300 70-230 60-170 104-120 40-70 36-10 104 40 60 90 64 130 108 190 56 270 70 400 180Z',
    tint(blue, 0.24),
  ) +
  path(
    'M-400 180C-280 110-200 112-120 146-40 108 40 112 100 144 190 108 280 120 400 180Z',
    tint(green, 0.5),
  ) +
  house(-160, 178, 66, 54, { door: true }) +
  house(156, 178, 70, 58, { door: true }) +
  tree(-112, 180, 1.05, shade(green, 0.15)) +
  tree(104, 180, 1.15) +
  house(-52, 178, 62, 66) +
  house(56, 178, 58, 50, { door: true }) +
  house(2, 180, 68, 84, { door: true }) +
  tree(-92, 182, 0.62) +
  box(-400, 177, 800, 7, 0, tint(wood, 0.7)) +
  `<g opacity=".35">${path('M-32 184H36V236H-32ZM-83 184H-21V226H-83ZM28 184H84V218H28ZM-193 184H-127V220H-193ZM122 184H190V224H122Z', '#fff')}</g>` +
  line(
    'M-72 206h34M20 214h40M-20 228h26M-150 216h30M130 208h36M84 230h24',
    '#fff',
    3,
    'opacity=".8"',
  ) +
  at(
    -62,
    222,
    path('M-26-6C-10 2 12 2 28-8 24 6 16 8 4 8H-8C-18 8-24 4-26-6Z', shade(wood, 0.35)) +
      path('M-10-2V-10A10 10 0 0 1 12-10V-2Z', wood),
  );
