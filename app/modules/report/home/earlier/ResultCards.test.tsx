import { fireEvent, render, screen } from '@testing-library/react-native';
import { gotoProductUpgrade } from '@/components/productUpgrade';
import { showUpdateTips } from '@/components/showUpdateTips';
import { navigator } from '@/navigation/navigator';
import { StandardVersion } from './StandardVersion';

jest.mock('@/components/productUpgrade');
jest.mock('@/components/showUpdateTips');
jest.mock('@/components/IconFont', () => ({ IconFont: () => null }));
const push = jest.spyOn(navigator, 'push').mockImplementation(() => {});

const card = (name: string, more: object = {}) => ({ name, chineseName: name, total: 3, ...more });
const hasNewUpdate = true;

it('opens each module, its upgrade, or the way to a newer app', () => {
  const lock = { tags: ['LOCK_ICON'], lockDescription: 'unlock' };
  const list = [
    card('disease', { hasNewUpdate }),
    card('trait', lock),
    card('drug', { productStatus: 1, lockDescription: '', hasNewUpdate }),
    card('fitness_15', { description: 'newer', hasNewUpdate }),
    card('constructor'),
  ];
  render(<StandardVersion data={{ list }} />);
  expect(screen.getAllByRole('button')).toHaveLength(4);
  expect(screen.getAllByText(/项检测/)).toHaveLength(3);
  expect(screen.getAllByLabelText('有新内容')).toHaveLength(3);

  fireEvent.press(screen.getByText('遗传风险'));
  expect(push.mock.lastCall?.[0]).toMatchObject({ id: 'HEALTH_RISKS_LIST' });
  expect(screen.getAllByLabelText('有新内容')).toHaveLength(2);

  fireEvent.press(screen.getByText('unlock'));
  expect(push.mock.lastCall?.[0]).toMatchObject({ id: 'PHYSIQUE_LIST' });

  fireEvent.press(screen.getByText('药物反应'));
  expect(gotoProductUpgrade).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('newer'));
  expect(showUpdateTips).toHaveBeenCalledTimes(1);
  expect(push).toHaveBeenCalledTimes(2);
  expect(screen.getAllByLabelText('有新内容')).toHaveLength(2);

  // A refresh doesn't bring the dots back.
  screen.rerender(<StandardVersion data={{ list: [...list] }} />);
  expect(screen.getAllByLabelText('有新内容')).toHaveLength(2);
});
