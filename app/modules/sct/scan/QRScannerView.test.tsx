import { act, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { askForPermission } from '@/components/permissions/permissionRequests';
import { QRScannerView } from './QRScannerView';

jest.mock('@/components/permissions/permissionRequests', () => ({ askForPermission: jest.fn() }));
jest.mock('@/platform/codeScanner', () => ({ CodeScanner: 'Camera' }));
jest.useFakeTimers();

test('the camera opens when the user has allowed it in the settings', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  jest.mocked(askForPermission).mockResolvedValueOnce('left').mockResolvedValueOnce('granted');
  render(<QRScannerView onScanResultReceived={() => {}} renderBottomMenuView={() => null} />);
  await act(async () => {});
  const isOpen = () => screen.root.parent?.findAllByType('Camera' as never).length;
  expect(isOpen()).toBe(0);

  // No timer has run meanwhile.
  await act(async () => listen.mock.lastCall?.[1]('active'));
  expect(isOpen()).toBe(1);
});
