// Draws strokes with round ends as filled outlines, so that a drawn icon takes a fill colour like
// any other. All outlines run clockwise and may therefore overlap within one path.

const n = (value) => String(Math.round(value * 100) / 100);
const at = (x, y) => `${n(x)},${n(y)}`;

export const pen = (width) => {
  const h = width / 2;

  const line = (x1, y1, x2, y2) => {
    const length = Math.hypot(x2 - x1, y2 - y1);
    const nx = ((y2 - y1) / length) * h;
    const ny = (-(x2 - x1) / length) * h;
    const cap = `A${n(h)},${n(h)},0,0,1,`;
    return (
      `M${at(x1 + nx, y1 + ny)}L${at(x2 + nx, y2 + ny)}${cap}${at(x2 - nx, y2 - ny)}` +
      `L${at(x1 - nx, y1 - ny)}${cap}${at(x1 + nx, y1 + ny)}Z`
    );
  };

  /** Clockwise from one angle to another; degrees, 0 is right, 90 is down. */
  const arc = (cx, cy, r, from, to) => {
    const point = (radius, degrees) => {
      const angle = (degrees * Math.PI) / 180;
      return at(cx + radius * Math.cos(angle), cy + radius * Math.sin(angle));
    };
    const large = to - from > 180 ? 1 : 0;
    const cap = `A${n(h)},${n(h)},0,0,1,`;
    return (
      `M${point(r + h, from)}A${n(r + h)},${n(r + h)},0,${large},1,${point(r + h, to)}` +
      `${cap}${point(r - h, to)}A${n(r - h)},${n(r - h)},0,${large},0,${point(r - h, from)}` +
      `${cap}${point(r + h, from)}Z`
    );
  };

  const ring = (cx, cy, r) => dot(cx, cy, r + h) + dot(cx, cy, r - h, 0);

  return { line, arc, ring };
};

/** A filled ellipse; with sweep 0 it cuts a hole. */
export const dot = (cx, cy, rx, sweep = 1, ry = rx, turn = 0) => {
  const x = rx * Math.cos((turn * Math.PI) / 180);
  const y = rx * Math.sin((turn * Math.PI) / 180);
  const half = `A${n(rx)},${n(ry)},${n(turn)},1,${sweep},`;
  return `M${at(cx - x, cy - y)}${half}${at(cx + x, cy + y)}${half}${at(cx - x, cy - y)}Z`;
};

export const box = (x, y, width, height, radius) => {
  const corner = `a${n(radius)},${n(radius)},0,0,1,`;
  return (
    `M${at(x + radius, y)}h${n(width - 2 * radius)}${corner}${at(radius, radius)}` +
    `v${n(height - 2 * radius)}${corner}${at(-radius, radius)}h${n(2 * radius - width)}` +
    `${corner}${at(-radius, -radius)}v${n(2 * radius - height)}${corner}${at(radius, -radius)}Z`
  );
};

/** A band that follows `middle(t)` for t from 0 to 1, `width(t)` wide: smooth, with pointed ends. */
export const ribbon = (middle, width, steps = 12) => {
  const sides = [[], []];
  for (let i = 0; i <= steps; i++) {
    const t = i / steps;
    const [x, y] = middle(t);
    const [ax, ay] = middle(t - 0.001);
    const [bx, by] = middle(t + 0.001);
    const length = Math.hypot(bx - ax, by - ay);
    const h = width(t) / 2;
    sides[0].push([x + ((by - ay) / length) * h, y - ((bx - ax) / length) * h]);
    sides[1].unshift([x - ((by - ay) / length) * h, y + ((bx - ax) / length) * h]);
  }
  const curve = (points) =>
    points
      .slice(0, -1)
      .map((point, i) => {
        const before = points[i - 1] ?? point;
        const next = points[i + 1];
        const after = points[i + 2] ?? next;
        const c1 = at(point[0] + (next[0] - before[0]) / 6, point[1] + (next[1] - before[1]) / 6);
        const c2 = at(next[0] - (after[0] - point[0]) / 6, next[1] - (after[1] - point[1]) / 6);
        return `C${c1},${c2},${at(...next)}`;
      })
      .join('');
  return `M${at(...sides[0][0])}${curve(sides[0])}L${at(...sides[1][0])}${curve(sides[1])}Z`;
};

const NUMBER = /-?(?:\d+\.?\d*|\.\d+)/g;

/** Scales a path and moves it; understands every command that the icon family uses. */
export const place = (path, scale, dx, dy) => {
  return path.replace(/([a-zA-Z])([^a-zA-Z]*)/g, (_, command, rest) => {
    const values = (rest.match(NUMBER) ?? []).map(Number);
    const relative = command === command.toLowerCase();
    const kind = command.toLowerCase();
    const moved = values.map((value, i) => {
      if (kind === 'a') {
        const place = i % 7;
        if (place < 2) return value * scale;
        if (place < 5) return value;
        return value * scale + (relative ? 0 : place === 5 ? dx : dy);
      }
      const vertical = kind === 'v' || (kind !== 'h' && i % 2 === 1);
      return value * scale + (relative ? 0 : vertical ? dy : dx);
    });
    return command + moved.map(n).join(',');
  });
};
