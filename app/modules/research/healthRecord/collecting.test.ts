import { stateStore } from '@/core/state/store';
import { addCollected, forgetCollected, restoreCollected } from './collecting';

const logIn = (currentBarcode: string) =>
  stateStore.dispatch({ type: 'SAVE_USER_INFO', userInfo: { userId: 'u1', currentBarcode } });
const getCollected = () => stateStore.getState().healthRecord.collect;

test('what was added outlasts the session, for the same person alone', () => {
  logIn('K1');
  addCollected({ diseaseName: '痛风' }, 1);
  stateStore.dispatch({ type: 'CLEAR_STORE' });
  logIn('K2');
  restoreCollected();
  expect(getCollected()).toEqual([[], [], []]);
  logIn('K1');
  restoreCollected();
  expect(getCollected()).toEqual([[], [{ diseaseName: '痛风' }], []]);

  // The record is stored when somebody else has begun hers.
  logIn('K2');
  addCollected({ diseaseName: '哮喘' }, 0);
  forgetCollected('K1');
  expect(getCollected()).toEqual([[{ diseaseName: '哮喘' }], [], []]);
  restoreCollected();
  expect(getCollected()).toEqual([[{ diseaseName: '哮喘' }], [], []]);
  logIn('K1');
  restoreCollected();
  expect(getCollected()).toEqual([[], [], []]);
});
