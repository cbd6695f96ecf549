import { settings } from '@/core/settings';
import { checkAddress } from './checkAddress';

const area = (name: string) => ({ code: name, name });
const good = {
  name: '林致远',
  phone: '13800000001',
  addresses: [area('浙江省'), area('杭州市'), area('西湖区')],
  detail: '文三路 20 号',
};
const { hotline } = settings;

it.each([
  ['nothing', {}, undefined, undefined],
  ['a blank name before all else', { name: ' ', phone: '' }, '请输入姓名', '请输入姓名'],
  [
    'the hotline with a hyphen',
    { phone: `${hotline.slice(0, 3)}-${hotline.slice(3)}` },
    '请填写寄件人的联系方式',
    '请填写寄件人的联系方式',
  ],
  ['five digits', { phone: '12345' }, '请输入正确的手机号', '请输入正确的手机号'],
  ['a long number for couriers', { phone: '123456789012' }, undefined, '请输入正确的手机号'],
  ['no area', { addresses: [] }, '请选择所在地区', '请选择所在地区'],
  ['no district for couriers', { addresses: [area('上海市')] }, undefined, /^请填写完整的所在地址/],
  ['no street', { detail: '\n' }, '请输入详细地址', '请输入详细地址'],
])('minds %s', (_, change, inBook, forCourier) => {
  const address = { ...good, ...change };
  expect(checkAddress(address)?.message).toBe(inBook);
  const found = checkAddress(address, true)?.message;
  if (forCourier === undefined) expect(found).toBeUndefined();
  else expect(found).toMatch(forCourier);
});
