import { ActivityIndicator, StyleSheet } from 'react-native';

/** A spinner in the middle of all the room it gets. */
export const ActivityIndicatorView = () => <ActivityIndicator style={styles.spinner} />;

const styles = StyleSheet.create({ spinner: { flex: 1 } });
