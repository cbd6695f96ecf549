import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { OverlayHost } from '@/components/overlays/OverlayHost';
import { exitApp } from '@/platform/appExit';
import { validateServiceAgreement } from './Root';

jest.mock('@/platform/appExit', () => ({ exitApp: jest.fn() }));

test('the agreement stays open for a user who leaves it by the back key', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.useFakeTimers();
  render(<OverlayHost />);
  const done = jest.fn();
  await act(() => validateServiceAgreement(done));
  fireEvent(screen.getByText('同意'), 'requestClose');
  expect(exitApp).toHaveBeenCalledTimes(1);
  act(() => jest.advanceTimersByTime(400));
  fireEvent.press(screen.getByText('同意'));
  expect(done.mock.calls).toEqual([[true]]);
});
