import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import {
  FONT_BLACK,
  fonts,
  LINE,
  PAGE_GROUND,
  radii,
  spacing,
  textStyles,
} from '@/components/tokens';

export interface ComparedPerson {
  name?: string;
  avatar?: string;
}

interface Props {
  label: string;
  relative: ComparedPerson;
  self: ComparedPerson;
  /** Name, the relative's value and the user's. */
  rows: [string, string, string][];
  isBold?: boolean;
}

const Head = ({ name = '', avatar, isOwn }: ComparedPerson & { isOwn?: boolean }) => (
  <View style={[styles.cell, styles.person, isOwn && styles.end]}>
    <Avatar size={36} imgUri={avatar} name={name} />
    <Text numberOfLines={1} style={textStyles.note}>
      {name}
    </Text>
  </View>
);

/** Compares results of a relative and the user, the relative's first. */
export const CompareTable = ({ label, relative, self, rows, isBold = false }: Props) => (
  <View style={styles.table}>
    <View style={[styles.row, styles.head]}>
      <Text style={[styles.name, textStyles.secondary]}>{label}</Text>
      <Head {...relative} />
      <Head {...self} isOwn />
    </View>
    {rows.map(([name, theirs, own], index) => (
      <View key={index} style={styles.row}>
        <Text style={[styles.name, styles.text]}>{name}</Text>
        <Text style={[styles.cell, styles.text, isBold && fonts.semibold]}>{theirs}</Text>
        <Text style={[styles.cell, styles.text, styles.right, isBold && fonts.semibold]}>
          {own}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  table: {
    paddingHorizontal: spacing.lg,
    paddingBottom: spacing.sm,
    borderRadius: radii.card,
    backgroundColor: PAGE_GROUND,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    minHeight: 40,
    paddingVertical: 6,
  },
  head: {
    marginBottom: spacing.xs,
    paddingVertical: spacing.md,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: LINE,
  },
  name: { flex: 4 },
  cell: { flex: 3 },
  person: { gap: spacing.xs },
  end: { alignItems: 'flex-end' },
  right: { textAlign: 'right' },
  text: { ...textStyles.secondary, color: FONT_BLACK },
});
