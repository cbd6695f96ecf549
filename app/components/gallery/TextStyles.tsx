import { StyleSheet, Text, View } from 'react-native';
import { CORNFLOWER_BLUE, FONT_BLACK, fonts, spacing, textStyles } from '../tokens';

const presets = Object.entries(textStyles).filter(([, style]) => 'fontSize' in style);

export const TextStyles = () => (
  <View style={styles.list}>
    {presets.map(([name, style]) => (
      <View key={name} style={name.startsWith('view_') && styles.header}>
        <Text style={style}>{name} 懂你的基因</Text>
      </View>
    ))}
    {Object.entries(fonts).map(([name, face]) => (
      <Text key={name} style={[styles.face, face]}>
        {name} 懂你的基因 Kelpa 0123
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: spacing.lg },
  header: { padding: spacing.md, backgroundColor: CORNFLOWER_BLUE },
  face: { fontSize: 16, color: FONT_BLACK },
});
