import { networkError } from './apiError';
import { isWritten } from './isWritten';

test.each([
  ['written', { result: true }, false, true],
  ['not written, though it holds', { result: false }, true, true],
  ['nothing, though it holds', undefined, true, true],
  ['nothing, and it doesn’t hold', undefined, false, false],
  ['not written, and it doesn’t hold', false, false, false],
])('a change answered with %s', async (_, data, holds, isDone) => {
  expect(await isWritten({ code: 0, data }, async () => holds)).toBe(isDone);
});

test('a change that can’t be checked is open', async () => {
  const ask = () => Promise.reject(networkError);
  await expect(isWritten({ code: 0, data: false }, ask)).rejects.toMatchObject({ open: 'shows' });
});
