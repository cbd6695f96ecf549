import { render, screen } from '@testing-library/react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { Image } from 'react-native';
import { getOverlays } from '@/core/overlays/overlays';
import { Avatar } from './Avatar';
import { getAvatarImageUri } from './avatarImageUri';

jest.mock('@/core/settings', () => {
  const { settings } = jest.requireActual('@/core/settings');
  return { settings: { ...settings, thumbnailDomains: ['kelpa.example.com'] } };
});

const gradient = (start: string, end: string) =>
  `avatar:///v1?start_color=${start}&end_color=${end}`;
const picture = { uri: 'https://other.example.org/a.png' };

it.each([
  ['a picture', { imgUri: picture.uri, name: 'John Smith' }, { source: picture }],
  [
    'the stand-in of the caller',
    { name: '林海藻', defaultAvatar: { uri: 'x' } },
    { source: { uri: 'x' } },
  ],
  ['letters', { name: 'John Smith' }, { colors: ['#ff5252', '#3d5afe'], text: 'JS' }],
  [
    'letters for an unknown kind of address',
    { imgUri: 'data:x', name: '林海藻' },
    { colors: ['#ff5252', '#3d5afe'], text: '海藻' },
  ],
  [
    'the colours of the address',
    { imgUri: gradient('rgb(61, 90, 254)', 'rgb(255, 82, 82)'), defaultAvatar: { uri: 'x' } },
    { colors: ['rgb(61, 90, 254)', 'rgb(255, 82, 82)'] },
  ],
  [
    'default colours for a text that is none',
    { imgUri: gradient('red), url(https://other.example.org/seen', 'blue') },
    { colors: ['#ff5252', '#3d5afe'] },
  ],
  ['a nameless person', { name: '  ' }, {}],
])('draws %s', (_, properties, expected: { source?: object; colors?: string[]; text?: string }) => {
  render(<Avatar {...properties} />);
  expect(screen.UNSAFE_queryByType(Image)?.props.source).toEqual(expected.source);
  expect(screen.UNSAFE_queryByType(LinearGradient)?.props.colors).toEqual(expected.colors);
  if (expected.text) screen.getByText(expected.text);
});

it('asks once for a newer app when it cannot read a gradient', () => {
  const uri = gradient('red', 'blue').replace('v1', 'v2');
  render(<Avatar imgUri={uri} />);
  const [alert, ...others] = getOverlays();
  expect(alert).toMatchObject({ kind: 'alert', content: { options: [{ text: '知道了' }] } });
  expect(others).toEqual([]);

  screen.rerender(<Avatar imgUri={uri} hasRedDot />);
  expect(getOverlays()).toEqual([alert]);
  expect(screen.UNSAFE_getByType(LinearGradient).props.colors).toEqual(['#3d5afe', '#ff5252']);
});

it.each([
  [
    'https://img.kelpa.example.com:8443/a/b.png?x=1',
    'https://img.kelpa.example.com:8443/a/b.png!user_avatar?x=1',
  ],
  ['http://kelpa.example.com/b.png#x', 'http://kelpa.example.com/b.png!user_avatar#x'],
  ['https://kelpa.example.com/b.png!small?x=1', undefined],
  ['https://notkelpa.example.com/b.png', undefined],
  ['https://kelpa.example.com.example.org/b.png', undefined],
  ['https://example.org/?kelpa.example.com/b.png', undefined],
])('asks for the small picture where there is one: %s', (address, expected = address) => {
  expect(getAvatarImageUri(address)).toBe(expected);
});
