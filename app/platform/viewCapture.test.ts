import { Platform } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { captureView } from './viewCapture';

jest.mock('react-native-view-shot', () => ({ captureRef: jest.fn() }));
// Pictures whose names say so are blank.
jest.mock('./editPicture', () => ({
  editPicture: async (uri: string, { crop }: { crop?: { originY: number } }) => ({
    uri,
    base64: uri.includes('blank') ? '' : String(crop?.originY),
  }),
}));

const capture = jest.mocked(captureRef);

test.each([
  ['ios', ['/a.jpg'], '/a.jpg'],
  ['ios', ['/blank.jpg', '/plain.jpg'], '/plain.jpg'],
  ['ios', ['/blank.jpg', '/blank.jpg'], undefined],
  ['android', ['/a.jpg'], '/a.jpg'],
] as const)('%s captures %j', async (os, pictures, result) => {
  jest.replaceProperty(Platform, 'OS', os);
  capture.mockReset();
  for (const picture of pictures) capture.mockResolvedValueOnce(picture);
  const captured = captureView({ current: 1 });
  if (result) expect(await captured).toBe(result);
  else await expect(captured).rejects.toThrow('captured');
  expect(capture).toHaveBeenCalledTimes(pictures.length);
});
