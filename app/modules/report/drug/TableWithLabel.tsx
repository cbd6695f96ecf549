import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { DEEP_LILAC, fonts, PURE_WHITE, radii, spacing } from '@/components/tokens';
import { HelpModal } from '../detail/HelpModal';
import { Table, type TableColumn } from '../detail/widgets/Table';

interface Props {
  /** `sideEffect` marks a row whose `sideEffectDescription` a tap shows. */
  data: Record<string, any>[];
  title: TableColumn[];
}

/** A table whose last column explains side effects. */
export const TableWithLabel = ({ data, title }: Props) => {
  const [description, setDescription] = useState('');
  const [isOpen, setIsOpen] = useState(false);

  const wrapCell: TableColumn['wrapCell'] = (row, text) =>
    row.sideEffect ? (
      <Pressable
        accessibilityRole="button"
        hitSlop={10}
        onPress={() => {
          setDescription(row.sideEffectDescription ?? '');
          setIsOpen(true);
        }}
        style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
      >
        {text}
        <Text allowFontScaling={false} style={styles.tag}>
          副作用
        </Text>
      </Pressable>
    ) : (
      text
    );

  return (
    <>
      <Table
        data={data}
        title={title.map((column, index) =>
          index === title.length - 1 ? { ...column, wrapCell } : column,
        )}
      />
      <HelpModal details={description} modalVisible={isOpen} closeModal={() => setIsOpen(false)} />
    </>
  );
};

const styles = StyleSheet.create({
  cell: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
  },
  pressed: { opacity: 0.5 },
  tag: {
    ...fonts.semibold,
    paddingHorizontal: spacing.xs,
    borderRadius: radii.tag,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    color: PURE_WHITE,
    backgroundColor: DEEP_LILAC,
  },
});
