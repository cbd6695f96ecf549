import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ReadMore } from './ReadMore';

interface Props<Entry> {
  list: Entry[] | undefined;
  /** How many show while it is folded. */
  maxShowNumber: number;
  renderItem: (entry: Entry, index: number) => ReactNode;
  names?: [open: string, close: string];
}

/** The first entries of a list, and a button that shows the others. */
export const FoldedList = <Entry,>({
  list = [],
  maxShowNumber,
  renderItem,
  names: [open, close] = ['查看全部', '收起全部'],
}: Props<Entry>) => {
  const [openSeeAll, setOpenSeeAll] = useState(false);
  return (
    <>
      {(openSeeAll ? list : list.slice(0, maxShowNumber)).map(renderItem)}
      {list.length > maxShowNumber && (
        <ReadMore name={openSeeAll ? close : open} onPress={setOpenSeeAll} style={styles.toggle} />
      )}
    </>
  );
};

const styles = StyleSheet.create({ toggle: { marginBottom: -12 } });
