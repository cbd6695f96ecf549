import { renderHook } from '@testing-library/react-native';
import { getOverlays } from '@/core/overlays/overlays';
import { QuestionRun } from './QuestionRun';
import { usePlaceAnswer } from './usePlaceAnswer';

test('the question for the place goes with its screen', () => {
  const run = new QuestionRun({ list: [] }, { questionnaireId: 'q' } as never);
  const { unmount } = renderHook(() => usePlaceAnswer(true, run, jest.fn()));
  expect(getOverlays()).toHaveLength(1);
  unmount();
  expect(getOverlays()).toEqual([]);
});
