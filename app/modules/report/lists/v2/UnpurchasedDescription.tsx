import { StyleSheet, Text, View } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { FONT_GRAY, FONT_LIGHT_BLACK, fonts, spacing } from '@/components/tokens';

interface Props {
  description?: string;
  descColor?: string;
}

/** Stands for the result of a locked item. */
export const UnpurchasedDescription = ({ description, descColor = FONT_LIGHT_BLACK }: Props) => (
  <View style={styles.line}>
    <IconFont name="ic_12_lock_mini" size={12} color={FONT_GRAY} />
    <Text style={[styles.text, { color: descColor }]}>{description}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: spacing.xs },
  text: { ...fonts.regular, flexShrink: 1, fontSize: 12, lineHeight: 20 },
});
