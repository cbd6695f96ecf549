import { render, screen } from '@testing-library/react-native';
import { HaplogroupCompare } from './HaplogroupCompare';

const row = (name: string, myResult: string, value: string) => ({
  name,
  myResult,
  otherResults: [{ value }],
});
test.each([
  ['differ', [row('父系', 'O', 'C'), row('母系', 'D4', 'B5')], '你们的父母系祖源都不相同'],
  [
    'differ, of a woman',
    [row('父系', '--', 'C'), row('母系', 'D4', 'B5')],
    '你们可以通过对比双方父母的姓氏、籍贯或者邀请你们的父母进行基因检测',
  ],
  [
    'are one on the side of the mothers',
    [row('母系', 'D4', 'D4'), row('父系', 'O', 'C')],
    '你们的母系祖源相同',
  ],
])('two lines that %s', (_, haplogroupList, told) => {
  render(
    <HaplogroupCompare
      haplogroupList={haplogroupList}
      selfInfo={{}}
      userInfo={{}}
      fatherSamePath={false}
    />,
  );
  expect(screen.getByText(/，/).props.children.split('，')[0]).toBe(told);
});
