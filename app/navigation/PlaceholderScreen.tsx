import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ACTION_BLUE, FONT_BLACK, FONT_GRAY } from '@/components/tokens';
import { pageTitleMap } from '@/core/pageTitles';
import type { ScreenProps } from './BaseScreen';

/** Stands in for a screen that is not built yet. */
export const PlaceholderScreen = ({ navigation, route }: ScreenProps) => {
  return (
    <View style={styles.page}>
      <Text style={styles.title}>{pageTitleMap[route.id] ?? route.id}</Text>
      <Text style={styles.key}>{route.id}</Text>
      {navigation.getCurrentRouteStack().length > 1 && (
        <Pressable accessibilityRole="button" onPress={() => navigation.pop()} style={styles.back}>
          <Text style={styles.backText}>返回</Text>
        </Pressable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  title: { fontSize: 20, fontWeight: '600', color: FONT_BLACK, textAlign: 'center' },
  key: { marginTop: 8, fontSize: 14, color: FONT_GRAY },
  back: { marginTop: 24, padding: 12 },
  backText: { fontSize: 16, color: ACTION_BLUE },
});
