import { stateStore } from '@/core/state/store';
import { forgetAllWork } from '@/core/state/userWork';
import { networkError, sendAgain } from './apiError';
import { sendSurely } from './sendSurely';

const THERE = 2031;
const CLOSED = 3001;

interface Booking {
  day: string;
  kit?: string;
}

/** A service that keeps what is booked, and loses answers or connections on demand. */
const open = (draft?: string) => {
  const service = {
    booked: [] as Booking[],
    corrected: [] as Booking[],
    isOffline: false,
    isClosed: false,
    losesAnswer: false,
    /** The connection breaks with the answer, and stays away. */
    breaks: false,
    /** The network has sent the request twice. */
    repeats: false,
    failsToCorrect: false,
    /** Why nobody may look. */
    lookCode: 0,
  };
  const isSame = (one: Booking, other: Booking) => one.day === other.day && one.kit === other.kit;
  const book = sendSurely({
    send: async (booking: Booking) => {
      if (service.isOffline) throw networkError;
      if (service.isClosed) throw { errorCode: CLOSED };
      if (service.booked.some((one) => isSame(one, booking))) throw { errorCode: THERE };
      service.booked.push(booking);
      if (service.breaks) service.isOffline = true;
      if (service.losesAnswer || service.breaks) throw networkError;
      if (service.repeats) throw { errorCode: THERE };
      return booking;
    },
    find: async (booking) => {
      if (service.isOffline) throw networkError;
      if (service.lookCode) throw { errorCode: service.lookCode };
      return service.booked.find((one) => isSame(one, booking));
    },
    onEarlier: (earlier) => {
      service.corrected.push(earlier);
      if (service.failsToCorrect) throw networkError;
      return earlier;
    },
    isFinal: ({ errorCode }) => errorCode === CLOSED,
    getSubject: ({ kit = '' }) => kit,
    draft,
  });
  return { service, book };
};

beforeEach(() => {
  forgetAllWork();
  stateStore.dispatch({ type: 'CHANGE_USERID', id: 'me' });
});

test.each(['losesAnswer', 'repeats'] as const)(
  'what is there counts as sent: %s',
  async (fault) => {
    const { service, book } = open();
    service[fault] = true;
    expect(await book({ day: 'Monday' })).toEqual({ day: 'Monday' });
    expect(service.booked).toHaveLength(1);
  },
);

test('what is not there fails as it did, and can be sent again', async () => {
  const { service, book } = open();
  service.isOffline = true;
  await expect(book({ day: 'Monday' })).rejects.toMatchObject({ openMsg: sendAgain });
  service.isOffline = false;
  await book({ day: 'Monday' });
  expect(service.booked).toHaveLength(1);
});

test('an unanswered try is looked up before another is sent', async () => {
  const { service, book } = open();
  service.breaks = true;
  await expect(book({ day: 'Monday', kit: 'A' })).rejects.toMatchObject({ openMsg: sendAgain });
  Object.assign(service, { isOffline: false, breaks: false });

  // Neither another kit nor another user has to do with it.
  expect(await book({ day: 'Tuesday', kit: 'B' })).toMatchObject({ day: 'Tuesday' });
  stateStore.dispatch({ type: 'CHANGE_USERID', id: 'other' });
  expect(await book({ day: 'Friday', kit: 'A' })).toMatchObject({ day: 'Friday' });
  stateStore.dispatch({ type: 'CHANGE_USERID', id: 'me' });

  // Until the earlier one has been corrected, each press goes on from there.
  service.failsToCorrect = true;
  await expect(book({ day: 'Sunday', kit: 'A' })).rejects.toEqual(networkError);
  service.failsToCorrect = false;
  expect(await book({ day: 'Sunday', kit: 'A' })).toEqual({ day: 'Monday', kit: 'A' });
  expect(service.corrected).toHaveLength(2);
  expect(await book({ day: 'Sunday', kit: 'A' })).toMatchObject({ day: 'Sunday' });
  expect(service.booked.map(({ day }) => day)).toEqual(['Monday', 'Tuesday', 'Friday', 'Sunday']);
});

test('a refusal behind which a success can hide leaves the try open until somebody can say', async () => {
  const { service, book } = open();
  Object.assign(service, { repeats: true, lookCode: 5000 });
  await expect(book({ day: 'Monday' })).rejects.toMatchObject({ openMsg: sendAgain });
  await expect(book({ day: 'Monday' })).rejects.toMatchObject({ openMsg: sendAgain });
  service.lookCode = 0;
  expect(await book({ day: 'Monday' })).toEqual({ day: 'Monday' });
  expect(service.booked).toHaveLength(1);
});

test('a refusal behind which nothing can hide is told as it is', async () => {
  const { service, book } = open();
  Object.assign(service, { isClosed: true, lookCode: 5000 });
  await expect(book({ day: 'Monday' })).rejects.toEqual({ errorCode: CLOSED });
});

test.each([
  ['not there', 4010],
  ['not yours', 1110],
])('a look-up refused as %s says that nothing has come of it', async (_, lookCode) => {
  const { service, book } = open();
  Object.assign(service, { losesAnswer: true, lookCode });
  await expect(book({ day: 'Monday' })).rejects.toEqual(networkError);
});

test('an open try outlives its form together with the draft', async () => {
  const first = open('booking');
  first.service.breaks = true;
  await expect(first.book({ day: 'Monday' })).rejects.toMatchObject({ openMsg: sendAgain });
  const { service, book } = open('booking');
  service.booked = first.service.booked;
  await book({ day: 'Monday' });
  expect(service.booked).toHaveLength(1);
});
