/** Gestures in the browser need no root of their own, so their library loads with its first user. */
export { View as GestureRoot } from 'react-native';
