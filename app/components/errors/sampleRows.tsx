import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { navigator } from '@/navigation/navigator';
import { IconFont } from '../IconFont';
import { ARROW_GREY, FONT_BLACK, fonts, radii, spacing, textStyles } from '../tokens';
import { type SampleStatus, toSets } from './sampleStatuses';

const StatusRow = ({ samples }: { samples: SampleStatus[] }) => {
  const [{ barcode, icon, suitIcon, suit }] = samples;
  const picture = (suit && suitIcon) || icon;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => navigator.push('sct/detail/sct-status', { barcode })}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.icon}>
        {picture && <Image source={{ uri: picture }} style={StyleSheet.absoluteFill} />}
      </View>
      <View style={styles.samples}>
        {samples.map((sample) => (
          <View key={sample.barcode} style={styles.sample}>
            <Text style={styles.product}>{sample.productName}</Text>
            <Text style={styles.status}>{sample.currentStatus?.statusDescription}</Text>
          </View>
        ))}
      </View>
      <IconFont name="ic_20_arrow_small" size={20} color={ARROW_GREY} />
    </Pressable>
  );
};

/** The row of a single sample; it leads to the sample's progress. */
export const baseItem = (status?: SampleStatus) =>
  status && <StatusRow key={status.barcode} samples={[status]} />;

/** A row for each set of samples, with all its products. */
export const mixinItem = (statuses: SampleStatus[] = []) =>
  toSets(statuses).map((set) => <StatusRow key={set[0].barcode} samples={set} />);

const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    padding: spacing.lg,
    borderRadius: radii.card,
    backgroundColor: '#f7f8fa',
  },
  pressed: { opacity: 0.7 },
  icon: { width: 44, height: 44, borderRadius: 10, overflow: 'hidden' },
  samples: { flex: 1, gap: spacing.md },
  sample: { gap: 2 },
  product: { ...fonts.medium, fontSize: 16, lineHeight: 22, color: FONT_BLACK },
  status: textStyles.secondary,
});
