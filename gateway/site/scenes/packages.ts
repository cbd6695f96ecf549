import { type ProductName, products } from '../../data/products';
import { productGlyphs, symbol } from '../glyphs';
import { at, box, colors, dot, ground, oval, path, shade, tint } from './shapes';
import { plant, tube } from './things';

const { blue, coral, green, ink, lilac, orange, sky, yellow } = colors;

const bands: Partial<Record<ProductName, string>> = {
  child: yellow,
  expansion: green,
  paternal: lilac,
  paternalBasic: lilac,
  traits: lilac,
  tumor: coral,
  heart: coral,
  stomach: orange,
  virus: sky,
  ovary: lilac,
  vitamins: orange,
  eyes: sky,
  gut: green,
  carrier: yellow,
  diabetes: sky,
};

/** The package of a product with its tube beside it. */
export const packageOf = (name: string) => {
  const { name: title } = products[name as ProductName] ?? products.genetic;
  const color = bands[name as ProductName] ?? blue;
  const size = Math.min(12, 92 / title.length);
  return (
    ground(tint(color, 0.2), tint(color, 0.34), 172) +
    dot(0, 108, 96, '#fff', 'opacity=".55"') +
    plant(-172, 196, 1.4) +
    oval(4, 206, 100, 8, ink, 'opacity=".12"') +
    path('M38 46 62 56V198L38 206Z', tint(ink, 0.22)) +
    path('M38 90 62 94V132L38 130Z', shade(color, 0.22)) +
    box(-78, 46, 118, 160, 4, '#fff') +
    box(-78, 46, 118, 84, 4, color) +
    dot(-19, 90, 29, '#fff', 'opacity=".22"') +
    symbol(productGlyphs[name] ?? 'dna', -41, 68, 44, '#fff') +
    `<g font-family="PingFang SC, Noto Sans CJK SC, sans-serif" text-anchor="middle" fill="${ink}"><text x="-19" y="156" font-size="${size}" font-weight="600">${title}</text><text x="-19" y="174" font-size="8" fill="${tint(ink, 0.65)}">居家采集器</text></g>` +
    at(-19, 188, box(-16, -3, 32, 6, 3, tint(color, 0.4))) +
    tube(82, 206, 1.25, 0, color)
  );
};
