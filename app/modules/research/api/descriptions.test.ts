import { researchDescriptionStore as store } from '../state/ResearchDescriptionStore';
import { fetchProcessExplanation } from './descriptions';

const mockReply = jest.fn();
jest.mock('@/core/api/content', () => ({
  postProperNounsExplanation: async () => ({ data: { list: mockReply() } }),
}));

test('explanations keep their place until newer ones come', async () => {
  const failure = jest.fn();
  const load = async (list: unknown) => {
    mockReply.mockReturnValue(list);
    await fetchProcessExplanation([], undefined, failure);
  };
  await load([
    { key: 'AUC', name: '可靠性' },
    { key: 'AUC', name: '预测的可靠性' },
    { key: 'RESEARCH_ICD_SEARCH_DESC', content: '搜索' },
    { key: 'constructor' },
  ]);
  await load([]);
  expect(store.auc.name).toBe('预测的可靠性');
  expect(store.healthRecordSearchDefault.content).toBe('搜索');
  expect(store.quesProcessDesp).toEqual({});
  expect(failure).not.toHaveBeenCalled();

  await load({ length: 1 });
  expect(failure).toHaveBeenCalledWith(new Error('dataList必须是数组'));
  store.reset();
  expect(store.auc).toEqual({});
});
