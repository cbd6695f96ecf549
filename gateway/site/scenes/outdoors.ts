import { head, type Looks } from './people';
import { at, box, colors, dot, ground, line, oval, path, shade, tint } from './shapes';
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
    path('M-400 190C-200 176 200 176 400 190V236H-400Z', tint(wood, 0.55)) +
    oval(2, 212, 46, 5, ink, 'opacity=".14"') +
    at(
      0,
      -24,
      // the far arm and leg
      line('M12 96 36 112 52 92', far, 9) +
        line('M-4 140 30 152', ink, 15) +
        line('M30 152 28 186', far, 10) +
        path('M22 184h12l10 10c2 4-1 6-4 6H22Z', coral) +
        // the near leg
        line('M-4 140-16 172', ink, 16) +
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
        line('M-3 49C8 42 26 42 35 53', coral, 4),
      1.13,
    )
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
  tree(-114, 180, 1.05, shade(green, 0.15)) +
  tree(106, 180, 1.1) +
  house(-68, 178, 54, 62) +
  house(66, 178, 50, 48, { door: true }) +
  house(0, 178, 64, 84, { door: true }) +
  tree(-104, 182, 0.62) +
  box(-400, 177, 800, 7, 0, tint(wood, 0.7)) +
  `<g opacity=".35">${path('M-32 184H32V236H-32ZM-95 184H-41V224H-95ZM41 184H91V216H41ZM-193 184H-127V220H-193ZM122 184H190V224H122Z', '#fff')}</g>` +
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

/** The way of the ancestors on an unfolded map. */
export const routes = () => {
  const pin = (x: number, y: number, color: string, size = 1) =>
    at(
      x,
      y,
      oval(0, 0, 7, 3, ink, 'opacity=".2"') +
        path('M0 0C-9-14-14-20-14-29A14 14 0 0 1 14-29C14-20 9-14 0 0Z', color) +
        dot(0, -29, 5.5, '#fff'),
      size,
    );
  const land = tint(green, 0.55);
  return (
    box(-400, -300, 800, 900, 0, tint(wood, 0.6)) +
    path(
      'M-110 36-55 22 0 36 55 22 110 36V218L55 204 0 218-55 204-110 218Z',
      ink,
      'opacity=".12" transform="translate(4 7)"',
    ) +
    path('M-110 36-55 22 0 36 55 22 110 36V218L55 204 0 218-55 204-110 218Z', tint(sky, 0.32)) +
    path(
      'M-110 70C-90 52-70 66-55 52-30 38-16 58 8 50 36 40 62 44 74 62 92 72 86 96 70 104 78 124 56 138 40 150 26 168 6 150-8 160-30 176-44 150-64 158-86 162-98 146-110 148Z',
      land,
    ) +
    path('M-72 92 -56 66-40 92ZM-48 96-34 74-20 96Z', tint(ink, 0.35)) +
    path('M-61 74-56 66-51 74-56 77ZM-38 80-34 74-30 80-34 83Z', '#fff') +
    line('M6 50C-4 74 20 84 12 104S30 130 40 150', tint(sky, 0.75), 4) +
    path('M62 176C70 168 84 172 84 182S70 198 62 192 56 182 62 176Z', land) +
    line('M-84 128C-60 108-30 140-6 120S26 84 58 82', coral, 4.5, 'stroke-dasharray="0.1 9"') +
    path('M-55 22 0 36V218L-55 204ZM55 22 110 36V218L55 204Z', ink, 'opacity=".06"') +
    pin(-84, 130, blue, 0.9) +
    pin(-6, 122, yellow, 0.8) +
    pin(60, 84, coral, 1.25) +
    at(
      -78,
      190,
      dot(0, 0, 15, '#fff') + path('M0-12 4 0H-4Z', coral) + path('M0 12 4 0H-4Z', ink),
    ) +
    at(
      166,
      92,
      dot(3, 5, 34, ink, 'opacity=".12"') +
        dot(0, 0, 34, yellow) +
        dot(0, 0, 26, '#fff') +
        path('M0-20 6 0H-6Z', coral) +
        path('M0 20 6 0H-6Z', ink) +
        dot(0, 0, 3, '#fff'),
      1,
      24,
    ) +
    at(
      -168,
      130,
      box(-6, -58, 12, 88, 1, blue) +
        path('M-6 30H6L0 46Z', tint(wood, 0.5)) +
        box(-6, -68, 12, 12, 3, coral),
      1,
      18,
    )
  );
};

/** Two on a ridge, the valley behind them. */
export const hike = () => {
  const walker = (jacket: string, bag: string, looks: Looks) =>
    line('M2 88-10 120-20 148', ink, 14) +
    at(-20, 152, box(-7, -6, 20, 11, 4, wood)) +
    line('M4 88 20 114 18 148', tint(ink, 0.85), 14) +
    at(18, 152, box(-7, -6, 20, 11, 4, wood)) +
    box(-36, 30, 26, 48, 9, bag) +
    box(-39, 50, 12, 22, 4, shade(bag, 0.15)) +
    path('M-14 36C-12 24 14 22 16 38L18 92C8 98-8 98-14 92Z', jacket) +
    line('M-7 27C-14 40-12 56-9 64', shade(bag, 0.15), 4) +
    line('M3 28V18', colors.skin, 9) +
    line('M40 60 46 152', shade(wood, 0.35), 3) +
    dot(41, 66, 5.5, colors.skin) +
    line('M4 42C6 58 18 66 34 66', shade(jacket, 0.12), 11) +
    head(5, 3, { ...looks, turn: 1, size: 1.12 });
  return (
    ground(tint(sky, 0.28), tint(green, 0.6), 190) +
    sun(2, 36, 15) +
    cloud(84, 44, 0.9) +
    cloud(-180, 70, 1) +
    cloud(196, 60, 1) +
    path(
      'M-400 200-250 70-190 120-120 50-30 150 20 96 70 60 130 120 190 64 400 200Z',
      tint(blue, 0.42),
    ) +
    path(
      'M-146 78-120 50-94 79-108 86-120 76-132 88ZM44 79 70 60 94 84 80 88 68 78 56 90ZM-272 90-250 70-226 90-240 96-252 88ZM166 88 190 64 224 84 208 94 192 82 180 94Z',
      '#fff',
    ) +
    path('M-400 190C-260 130-160 140-60 166 20 130 140 120 400 180V240H-400Z', tint(green, 0.45)) +
    path('M-400 214C-200 196-60 214 60 204 180 192 300 196 400 206V600H-400Z', green) +
    path('M-400 232C-200 214-40 226 80 216 200 208 300 214 400 222V600H-400Z', shade(green, 0.14)) +
    tree(-176, 212, 1.1, shade(green, 0.25)) +
    tree(182, 204, 1.2, shade(green, 0.25)) +
    tree(146, 206, 0.8, shade(green, 0.15)) +
    at(-52, 64, walker(yellow, blue, { hair: 'bob', hairColor: colors.brown }), 0.95) +
    at(40, 50, walker(coral, ink, { hair: 'short' }), 1.02)
  );
};
