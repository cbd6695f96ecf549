import { StyleSheet, Text, View } from 'react-native';
import { PURE_WHITE, spacing, textStyles } from '@/components/tokens';
import { ShowMoreText } from './ShowMoreText';

interface Props {
  /** The item's names; nothing is drawn for a missing one. */
  risks: { cnName?: string; enName?: string };
  color: string;
  description?: string;
}

/** The name of a report item on its module's colour, and what it is. */
export const DetailsHeaderView = ({ risks, color, description }: Props) => (
  <View>
    <View style={[styles.names, { backgroundColor: color }]}>
      <Text accessibilityRole="header" allowFontScaling={false} style={styles.cnName}>
        {risks.cnName}
      </Text>
      {!!risks.enName && (
        <Text allowFontScaling={false} style={styles.enName}>
          {risks.enName}
        </Text>
      )}
    </View>
    {!!description && (
      <View style={styles.description}>
        <ShowMoreText detail={description} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  names: {
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.xl,
  },
  cnName: { ...textStyles.view_header, fontSize: 22, lineHeight: 30, textAlign: 'center' },
  enName: { ...textStyles.view_enHeader, lineHeight: 24, textAlign: 'center' },
  description: { padding: spacing.lg, backgroundColor: PURE_WHITE },
});
