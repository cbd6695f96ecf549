import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '../Loading';

const DELAY = 300;

/** When an indicator was last taken away: the page that follows at once goes on showing it. */
let lastShown = 0;

/** A white page; the indicator comes only when it takes a while, so that quick loads don't flash. */
export const PageLoading = () => {
  const [isShown, setIsShown] = useState(() => Date.now() - lastShown < 100);

  useEffect(() => {
    if (!isShown) {
      const timer = setTimeout(() => setIsShown(true), DELAY);
      return () => clearTimeout(timer);
    }
    return () => {
      lastShown = Date.now();
    };
  }, [isShown]);

  return <View style={styles.page}>{isShown && <Loading size="lg" isBlur={false} />}</View>;
};

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    minHeight: 120,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
  },
});
