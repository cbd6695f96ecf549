import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { ACTION_BLUE, FONT_LIGHT_BLACK, fonts, LINE, RED } from '@/components/tokens';

interface Props {
  title?: string;
  isFocused?: boolean;
  error?: string;
  hasLine?: boolean;
  children: ReactNode;
}

/** The row of a form field, its line and the error below, whose room is kept free. */
export const Field = ({ title, isFocused, error, hasLine = true, children }: Props) => {
  const lineColor = error ? RED : isFocused ? ACTION_BLUE : LINE;
  return (
    <View>
      {!!title && <Text style={styles.title}>{title}</Text>}
      <View style={styles.row}>{children}</View>
      {hasLine && <View style={[styles.line, { backgroundColor: lineColor }]} />}
      <View accessibilityLiveRegion="polite" style={styles.error}>
        {!!error && (
          <>
            <IconFont name="ic_16_alert_tiny_solid" size={16} color={RED} />
            <Text style={styles.errorText}>{error}</Text>
          </>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  title: { ...fonts.regular, fontSize: 13, lineHeight: 20, color: FONT_LIGHT_BLACK },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  line: { height: 1 },
  error: { flexDirection: 'row', gap: 4, minHeight: 28, paddingTop: 6 },
  errorText: { ...fonts.regular, flex: 1, fontSize: 12, lineHeight: 16, color: RED },
});
