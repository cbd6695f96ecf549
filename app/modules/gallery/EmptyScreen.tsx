import { Pressable, StyleSheet, Text, View } from 'react-native';
import { FONT_GRAY, textStyles } from '@/components/tokens';
import { navigator } from '@/navigation/navigator';

/** The least that a screen can be: the benchmark compares the others with it. */
export const EmptyScreen = () => (
  <View style={styles.page}>
    <Text style={textStyles.cardTitle}>空白页</Text>
    <Text style={styles.note}>用来比较其他页面的打开速度</Text>
    <Pressable accessibilityRole="button" onPress={() => navigator.pop()} style={styles.back}>
      <Text style={textStyles.body}>返回</Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  note: { ...textStyles.note, color: FONT_GRAY },
  back: { marginTop: 24, padding: 12 },
});
