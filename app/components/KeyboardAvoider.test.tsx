import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform, StyleSheet } from 'react-native';
import { appConstants } from '@/core/constants';
import { screenMetrics } from '@/core/screenMetrics';
import { KeyboardAvoider } from './KeyboardAvoider';

const say = (event: string, screenY: number, height: number) =>
  act(() => DeviceEventEmitter.emit(event, { endCoordinates: { screenY, height } }));

const room = () =>
  StyleSheet.flatten(screen.getByTestId('content').props.style).marginBottom as number;

test.each([
  ['android', 'keyboardDidShow', 488, 276, 276],
  // A floating keyboard
  ['android', 'keyboardDidShow', 764, -48, 0],
  ['ios', 'keyboardWillShow', 476, 336, 302],
  // A hardware keyboard leaves only the bar above the other one on the screen.
  ['ios', 'keyboardWillShow', 743, 336, 35],
] as const)('on %s, %s at %d of 812 points', (os, event, screenY, height, expected) => {
  jest.replaceProperty(Platform, 'OS', os);
  jest.replaceProperty(screenMetrics.window, 'height', 812);
  jest.replaceProperty(appConstants, 'touchBarHeight', 34);
  render(<KeyboardAvoider testID="content" />);
  say(event, screenY, height);
  expect(room()).toBe(expected);

  // A dialog may open while the keyboard is there or on its way.
  screen.unmount();
  render(<KeyboardAvoider testID="content" />);
  expect(room()).toBe(expected);

  // Android leaves the heights of its bars out here.
  say('keyboardDidHide', 728, 0);
  expect(room()).toBe(0);
});
