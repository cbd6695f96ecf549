/** Has to enclose everything that recognises gestures. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
