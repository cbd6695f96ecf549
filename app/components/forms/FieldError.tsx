import { StyleSheet, Text, View } from 'react-native';
import { IconFont } from '../IconFont';
import { FONT_RED, fonts } from '../tokens';

/** What is wrong with the field above. Its room is kept free. */
export const FieldError = ({ text }: { text?: string }) => (
  <View accessibilityLiveRegion="polite" style={styles.error}>
    {!!text && (
      <>
        <IconFont name="ic_16_alert_tiny_solid" size={16} color={FONT_RED} />
        <Text style={styles.text}>{text}</Text>
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  error: { flexDirection: 'row', gap: 4, minHeight: 28, paddingTop: 6 },
  text: { ...fonts.regular, flexShrink: 1, fontSize: 12, lineHeight: 16, color: FONT_RED },
});
