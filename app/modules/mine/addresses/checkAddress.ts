import type { UserAddress } from '@/core/api/addresses';
import { settings } from '@/core/settings';

export interface AddressFault {
  field: 'name' | 'phone' | 'addresses' | 'detail';
  message: string;
}

const { hotline, secondServiceNumber } = settings;
const serviceNumbers = [hotline, secondServiceNumber];

/** The first thing that is wrong with an address. Couriers need shorter numbers and the district. */
export const checkAddress = (
  { name, phone = '', addresses, detail }: UserAddress,
  isForCourier = false,
): AddressFault | undefined => {
  if (!name?.trim()) return { field: 'name', message: '请输入姓名' };
  if (serviceNumbers.includes(phone.replaceAll('-', ''))) {
    return { field: 'phone', message: '请填写寄件人的联系方式' };
  }
  if (!(isForCourier ? /^\d{6,11}$/ : /^\d{6,16}$/).test(phone)) {
    return { field: 'phone', message: '请输入正确的手机号' };
  }
  if (!addresses?.length) return { field: 'addresses', message: '请选择所在地区' };
  if (isForCourier && (addresses.length < 3 || addresses.some((area) => !area.name))) {
    return {
      field: 'addresses',
      message: '请填写完整的所在地址，注：若是从微信导入的地址，请手动选择省市区',
    };
  }
  if (!detail?.trim()) return { field: 'detail', message: '请输入详细地址' };
  return undefined;
};

export const emptyAddress: UserAddress = { name: '', phone: '', addresses: [], detail: '' };

export const joinAreas = (addresses: UserAddress['addresses'] = [], separator = ' ') =>
  addresses
    .slice(0, 3)
    .map(({ name }) => name ?? '')
    .join(separator)
    .trim();
