import { StyleSheet, View } from 'react-native';
import { Loading } from '../Loading';
import { PURE_WHITE } from '../tokens';
import { useIsLate } from '../useIsLate';

/** A white page; the indicator comes only when it takes a while. */
export const PageLoading = () => {
  const isLate = useIsLate();
  return <View style={styles.page}>{isLate && <Loading size="lg" isBlur={false} />}</View>;
};

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    minHeight: 120,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PURE_WHITE,
  },
});
