import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { PURE_WHITE } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';

interface Props<Entry> {
  cardList: Entry[];
  onPress?: (cell: { item: Entry }) => void;
  /** Cells in a row. */
  rowCount?: number;
  hideBorder?: boolean;
  /** The ground behind the cells. */
  color?: string;
  children: (cell: { item: Entry; isLastColumn: boolean }) => ReactNode;
}

/** Equal cells in rows. */
export const GridCard = <Entry,>({
  cardList,
  onPress,
  rowCount = 3,
  hideBorder = false,
  color = PURE_WHITE,
  children,
}: Props<Entry>) => {
  if (cardList.length === 0) return null;
  const rows = Array.from({ length: Math.ceil(cardList.length / rowCount) }, (_, row) =>
    Array.from({ length: rowCount }, (_, column) => cardList[row * rowCount + column]),
  );
  return (
    <View
      style={[styles.grid, { backgroundColor: color }, color !== 'transparent' && styles.shadow]}
    >
      {rows.map((row, index) => (
        <View
          key={index}
          style={[styles.row, !hideBorder && index < rows.length - 1 && styles.underlined]}
        >
          {row.map((item, column) => {
            const isLastColumn = column === rowCount - 1;
            const style = [styles.cell, !hideBorder && !isLastColumn && styles.divided];
            if (item === undefined) return <View key={column} style={style} />;
            return (
              <Pressable
                key={column}
                accessibilityRole="button"
                onPress={() => onPress?.({ item })}
                style={({ pressed }) => [style, pressed && styles.pressed]}
              >
                {children({ item, isLastColumn })}
              </Pressable>
            );
          })}
        </View>
      ))}
    </View>
  );
};

const line = 'rgba(6, 8, 40, 0.1)';

const styles = StyleSheet.create({
  grid: { borderRadius: 6 },
  shadow: { boxShadow: '0 2px 8px rgba(6, 8, 40, 0.06)' },
  row: { flexDirection: 'row' },
  underlined: { borderBottomWidth: screenMetrics.onePt, borderBottomColor: line },
  cell: { flex: 1 },
  divided: { borderRightWidth: screenMetrics.onePt, borderRightColor: line },
  pressed: { opacity: 0.6 },
});
