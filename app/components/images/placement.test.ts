import { getCoverScale, getRegion, place } from './placement';

const frame = { width: 300, height: 300 };
const photo = { width: 1600, height: 1000 };
const start = { scale: getCoverScale(photo, frame), x: 0, y: 0 };

test('cuts out what the frame shows', () => {
  expect(getRegion(start, photo, frame)).toEqual({
    originX: 300,
    originY: 0,
    width: 1000,
    height: 1000,
  });
  const toTheRight = place(start, { by: { x: -10_000, y: 50 } }, photo, frame);
  expect(getRegion(toTheRight, photo, frame)).toMatchObject({ originX: 600, originY: 0 });

  // Twice as near, with the frame's upper left corner held.
  const near = place(start, { zoom: 2, at: { x: -150, y: -150 } }, photo, frame);
  expect(getRegion(near, photo, frame)).toEqual({
    originX: 300,
    originY: 0,
    width: 500,
    height: 500,
  });
});

test.each([
  ['smaller than the frame', { width: 40, height: 30 }],
  ['very long', { width: 30, height: 9000 }],
  ['uneven', { width: 1001, height: 777 }],
])('the frame never reaches beyond a picture that is %s', (_case, picture) => {
  let placement = { scale: getCoverScale(picture, frame), x: 0, y: 0 };
  const steps = [
    { by: { x: 999, y: -999 } },
    { zoom: 100, at: { x: 33, y: -71 } },
    { by: { x: -12_345, y: 12_345 } },
    { zoom: 0.001 },
  ];
  for (const step of steps) {
    placement = place(placement, step, picture, frame);
    const { originX, originY, width, height } = getRegion(placement, picture, frame);
    expect(Math.min(originX, originY)).toBeGreaterThanOrEqual(0);
    expect(Math.min(width, height)).toBeGreaterThanOrEqual(1);
    expect(originX + width).toBeLessThanOrEqual(picture.width);
    expect(originY + height).toBeLessThanOrEqual(picture.height);
    expect(picture.width * placement.scale).toBeGreaterThanOrEqual(frame.width - 0.001);
  }
});
