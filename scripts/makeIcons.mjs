// Writes the path data of every icon into app/components/icons.
import { readFileSync, writeFileSync } from 'node:fs';
import { dot, place } from './icons/pen.mjs';
import { firstGlyphs, firstPictures, glyphs, pictures } from './icons/table.mjs';

const family = new URL('../node_modules/@phosphor-icons/core/', import.meta.url);
const target = new URL('../app/components/icons/', import.meta.url);

/** Strokes get relatively bolder the smaller an icon is meant to be. */
const usualWeight = (name) => {
  const size = Number(/\d+/.exec(name)?.[0] ?? 24);
  if (size <= 16) return 'bold';
  return size < 48 ? 'regular' : 'light';
};

/** The paths of a shape like 'caret-right bold 65%', zoomed about the middle of the square. */
const shapePaths = (source, name) => {
  const [, shape, weight = usualWeight(name), percent = 100] =
    /^(\S+?)(?: ([a-z]+))?(?: (\d+)%)?$/.exec(source);
  const file = weight === 'regular' ? shape : `${shape}-${weight}`;
  const svg = readFileSync(new URL(`assets/${weight}/${file}.svg`, family), 'utf8');
  const scale = percent / 100;
  const offset = 128 * (1 - scale);
  return [...svg.matchAll(/<path d="([^"]+)"(?: opacity="([\d.]+)")?/g)].map(([, d, opacity]) => ({
    d: scale === 1 ? d : place(d, scale, offset, offset),
    ...(opacity && { opacity: Number(opacity) }),
  }));
};

const glyph = (source, name) => {
  if (/^M[\d.-]+,/.test(source)) return source;
  return shapePaths(source, name)
    .map((path) => path.d)
    .join('');
};

const picture = (source, name) => {
  if (Array.isArray(source)) return source;
  const { shape, color, ground } = source;
  if (!ground) return shapePaths(shape, name).map((path) => ({ ...path, fill: color }));
  const symbol = shapePaths(/ /.test(shape) ? shape : `${shape} regular`, name);
  return [
    { d: dot(128, 128, 120), fill: ground },
    ...symbol.map((path) => ({ d: place(path.d, 0.6, 51.2, 51.2), fill: color })),
  ];
};

const build = (table, make) =>
  Object.fromEntries(Object.entries(table).map(([name, source]) => [name, make(source, name)]));

const write = (file, parts) => {
  const body = Object.entries(parts)
    .map(([name, value]) => `export const ${name} = ${JSON.stringify(value, null, 1)};\n`)
    .join('\n');
  writeFileSync(
    new URL(file, target),
    `// Written by scripts/makeIcons.mjs. Most shapes: Phosphor Icons, see LICENSE beside this file.\n${body}`,
  );
};

write('first.generated.ts', {
  glyphs: build(firstGlyphs, glyph),
  pictures: build(firstPictures, picture),
});
write('glyphs.generated.ts', { glyphs: build(glyphs, glyph) });
write('pictures.generated.ts', { pictures: build(pictures, picture) });
writeFileSync(new URL('LICENSE', target), readFileSync(new URL('LICENSE', family)));
