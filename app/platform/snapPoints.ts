import type { ViewStyle } from 'react-native';

/** What can come to rest in the middle, such as a row of a wheel, carries this in its style. */
export const snapPoint: ViewStyle = {};

/** So does a sideways `ScrollView` with `snapToInterval`, of which browsers know nothing. */
export const snapRow: ViewStyle = {};
