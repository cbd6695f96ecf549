import { box, colors, dot, line, oval, path, shade, tint } from './shapes';

const glass = (color: string) => tint(color, 0.45);
const label = (y: number, width: number) =>
  box(-width / 2, y, width, 5, 2.5, '#fff', 'opacity=".9"') +
  box(-width / 3, y + 10, (width * 2) / 3, 4, 2, '#fff', 'opacity=".6"');

/** Things for the skin, 120 high about 0,0, in the colour of their brand. */
export const skincare: Record<string, (color: string) => string> = {
  cleanser: (color) =>
    path('M-26-54H26L20 34H-20Z', glass(color)) +
    box(-30, -58, 60, 10, 3, color) +
    box(-18, 34, 36, 20, 4, shade(color, 0.25)) +
    label(-20, 28),
  toner: (color) =>
    box(-24, -26, 48, 82, 10, glass(color)) +
    box(-24, 6, 48, 50, 10, tint(color, 0.7)) +
    box(-12, -38, 24, 14, 2, '#fff') +
    box(-16, -58, 32, 24, 4, shade(color, 0.25)) +
    label(20, 30),
  serum: (color) =>
    box(-26, -12, 52, 68, 12, tint(color, 0.75)) +
    box(-12, -24, 24, 14, 3, shade(color, 0.25)) +
    path('M-8-24V-46C-8-58 8-58 8-46V-24Z', shade(color, 0.4)) +
    line('M0-10V28', '#fff', 4, 'opacity=".7"') +
    label(34, 30),
  cream: (color) =>
    box(-44, -8, 88, 52, 14, tint(color, 0.6)) +
    box(-48, -32, 96, 26, 6, shade(color, 0.2)) +
    box(-48, -32, 96, 8, 4, '#fff', 'opacity=".25"') +
    label(12, 46),
  sunscreen: (color) =>
    path('M-24-54H24L20 32H-20Z', color) +
    box(-28, -58, 56, 9, 3, shade(color, 0.2)) +
    box(-16, 32, 32, 22, 4, '#fff') +
    dot(0, -18, 10, colors.yellow) +
    line('M0-34V-37M0-2V1M-16-18H-19M16-18H19M-11-29-13-31M11-29 13-31', colors.yellow, 3) +
    label(10, 24),
  mask: (color) =>
    box(-38, -54, 76, 108, 6, tint(color, 0.6)) +
    box(-38, -54, 76, 12, 6, shade(color, 0.15)) +
    oval(0, 0, 24, 31, '#fff') +
    oval(-9, -7, 5, 3, glass(color)) +
    oval(9, -7, 5, 3, glass(color)) +
    oval(0, 13, 7, 3.5, glass(color)) +
    label(39, 30),
};

const brands = ['#4a9fd8', '#e0707c', '#46b08c', '#8a78dc', '#e9963e', '#6c86a8'];

/** A product as `serum-3`; the number chooses the brand's colour. */
export const drawSkincare = (name: string) => {
  const [kind, brand] = name.split('-');
  const color = brands[Number(brand) % brands.length] ?? brands[0];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-90 -90 180 180" width="360" height="360">${box(-90, -90, 180, 180, 0, tint(color, 0.12))}${oval(0, 57, 46, 6, colors.ink, 'opacity=".1"')}${(skincare[kind] ?? skincare.cream)(color)}</svg>`;
};
