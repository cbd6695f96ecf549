import { stateStore } from '@/core/state/store';
import { networkError } from './apiError';
import { sendSurely } from './sendSurely';

const THERE = 2031;

interface Booking {
  day: string;
  kit?: string;
}

/** A service that keeps what is booked, and loses answers or connections on demand. */
const open = () => {
  const service = {
    booked: [] as Booking[],
    isOffline: false,
    losesAnswer: false,
    /** The connection breaks with the answer, and stays away. */
    breaks: false,
    /** The network has sent the request twice. */
    repeats: false,
  };
  const isSame = (one: Booking, other: Booking) => one.day === other.day && one.kit === other.kit;
  const book = sendSurely({
    send: async (booking: Booking) => {
      if (service.isOffline) throw networkError;
      if (service.booked.some((one) => isSame(one, booking))) throw { errorCode: THERE };
      service.booked.push(booking);
      if (service.breaks) service.isOffline = true;
      if (service.losesAnswer || service.breaks) throw networkError;
      if (service.repeats) throw { errorCode: THERE };
      return booking;
    },
    find: async (booking) => {
      if (service.isOffline) throw networkError;
      return service.booked.find((one) => isSame(one, booking));
    },
    thereCode: THERE,
    getSubject: ({ kit }) => kit,
  });
  return { service, book };
};

test.each(['losesAnswer', 'repeats'] as const)(
  'what is there counts as sent: %s',
  async (fault) => {
    const { service, book } = open();
    service[fault] = true;
    expect(await book({ day: 'Monday' })).toEqual({ result: { day: 'Monday' }, isEarlier: false });
    expect(service.booked).toHaveLength(1);
  },
);

test('what is not there fails as it did, and can be sent again', async () => {
  const { service, book } = open();
  service.isOffline = true;
  await expect(book({ day: 'Monday' })).rejects.toMatchObject({ isUnknown: true });
  service.isOffline = false;
  await book({ day: 'Monday' });
  expect(service.booked).toHaveLength(1);
});

test('an unanswered try is looked up before another is sent', async () => {
  const { service, book } = open();
  service.breaks = true;
  await expect(book({ day: 'Monday', kit: 'A' })).rejects.toMatchObject({ isUnknown: true });
  Object.assign(service, { isOffline: false, breaks: false });

  // Neither another kit nor another user has to do with it.
  expect(await book({ day: 'Tuesday', kit: 'B' })).toMatchObject({ isEarlier: false });
  const { userId } = stateStore.getState().user;
  stateStore.dispatch({ type: 'CHANGE_USERID', id: 'other' });
  expect(await book({ day: 'Friday', kit: 'A' })).toMatchObject({ isEarlier: false });
  stateStore.dispatch({ type: 'CHANGE_USERID', id: userId });

  expect(await book({ day: 'Sunday', kit: 'A' })).toEqual({
    result: { day: 'Monday', kit: 'A' },
    isEarlier: true,
  });
  expect(await book({ day: 'Sunday', kit: 'A' })).toMatchObject({ isEarlier: false });
  expect(service.booked.map(({ day }) => day)).toEqual(['Monday', 'Tuesday', 'Friday', 'Sunday']);
});
