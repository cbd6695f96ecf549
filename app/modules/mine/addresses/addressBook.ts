import { compareStructural } from 'mobx';
import {
  createUserAddress,
  getUserAddresses,
  type UserAddress,
  updateUserAddress,
} from '@/core/api/addresses';
import { sendSurely } from '@/core/requests/sendSurely';

const getList = async () => (await getUserAddresses()).data?.list ?? [];

/** The address that a form begins with. */
export const chosenOf = (list: UserAddress[]): UserAddress | undefined =>
  list.find(({ defaultAddress }) => defaultAddress) ?? list[0];

const essence = ({ name, phone, addresses = [], detail }: UserAddress) => [
  name,
  phone,
  detail,
  ...addresses.map(({ code }) => code),
];

/** Adds the new address of a form, which makes this for itself. */
export const createOnce = () => {
  const create = sendSurely({
    send: async (address: UserAddress): Promise<UserAddress> => {
      await createUserAddress({ ...address, defaultAddress: true });
      return address;
    },
    find: async (address) =>
      (await getList()).find((one) => compareStructural(essence(one), essence(address))),
  });
  return async (address: UserAddress) => {
    const { result, isEarlier } = await create(address);
    // An answer was lost, and the address corrected then.
    if (isEarlier && result.id) {
      await updateUserAddress(result.id, { ...address, defaultAddress: true });
    }
  };
};
