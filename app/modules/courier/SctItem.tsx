import { StyleSheet, Text, View } from 'react-native';
import { IconAvatar } from '@/components/personSwitcher/IconAvatar';
import { spacing, textStyles } from '@/components/tokens';
import type { DetectionPerson } from '@/core/types';

export interface Sample {
  barcode: string;
  productName?: string;
  name?: string;
  avatar?: string;
  isShare?: boolean;
}

/** The samples with these barcodes, as far as they are among the user's persons. */
export const findSamples = (
  persons: DetectionPerson[],
  barcodes: string[],
  /** Names of the sets that samples belong to. */
  suitNames: Record<string, string | undefined>,
): Sample[] =>
  persons.flatMap(({ basic, share, detections }) =>
    detections
      .filter(({ barcode }) => barcodes.includes(barcode))
      .map(({ barcode, product }) => ({
        barcode,
        productName: suitNames[barcode] || product?.name,
        name: basic?.name,
        avatar: basic?.avatar,
        isShare: share?.isShare,
      })),
  );

/** Whose sample it is, and of which test. */
export const SctItem = ({ barcode, productName, name, avatar, isShare }: Sample) => (
  <View style={styles.row}>
    <IconAvatar imgUri={avatar} name={name} isShare={isShare} size="sm" />
    <View style={styles.words}>
      <Text numberOfLines={1} style={textStyles.body}>
        {name}
      </Text>
      <Text style={textStyles.note}>{[productName, barcode].filter(Boolean).join('  ')}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  words: { flex: 1 },
});
