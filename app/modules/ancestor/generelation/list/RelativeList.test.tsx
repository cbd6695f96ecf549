import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { fakeService } from '@/core/requests/fakeService';
import { stateStore } from '@/core/state/store';
import { kit, person } from '@/core/state/testPersons';
import { RelativeList } from './RelativeList';

test.each([
  ['Y', '暂无「基因寻亲」结果'],
  ['GENETIC', '当前产品不包含此服务'],
])('a person whose test (%s) does not include relatives reads %s', async (productType, text) => {
  fakeService().answer = () => ({ body: { code: 4003, message: '' } });
  render(
    <Provider store={stateStore}>
      <RelativeList
        barcode="a1"
        person={person('ann', [kit('a1', productType)])}
        registration={{}}
        isByTime={false}
        hasDistribution
      />
    </Provider>,
  );
  expect(await screen.findByText(text)).toBeTruthy();
});
