import { memo, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Item } from '@/components/Item';
import { CORNFLOWER_BLUE, textStyles } from '@/components/tokens';
import { Tabs } from '../detail/Tabs';
import { ItemList, type RowProps } from '../lists/GroupedList';
import { ItemTitle } from '../lists/ItemTitle';
import { gotoDetail, ListBase } from '../lists/ListBase';
import { SectionCaption } from '../lists/SectionCaption';
import { fetchCancerList } from '../state/moduleLists';
import { getMutationResult } from './mutationStatus';

interface Tested {
  id: string;
  name: string;
  mutationStatus?: number;
}

interface CancerData {
  cancers?: Tested[];
  genes?: Tested[];
}

const Row = memo(({ item, isLast, onPress }: RowProps<Tested>) => {
  const result = getMutationResult(item.mutationStatus);
  return (
    <Item
      leftComponent={<ItemTitle name={item.name} />}
      rightComponent={
        result && <Text style={[styles.result, { color: result.color }]}>{result.text}</Text>
      }
      handlePress={() => onPress(item)}
      hasBottomBorder={!isLast}
    />
  );
});

const tabs = [
  {
    text: '遗传性肿瘤',
    caption: '检测项目',
    listOf: ({ cancers = [] }: CancerData) => cancers,
    open: ({ id, name }: Tested) => gotoDetail('report/cancer/detail', id, name),
  },
  {
    text: '基因',
    caption: '基因',
    listOf: ({ genes = [] }: CancerData) => genes,
    open: ({ id, name }: Tested) => gotoDetail('report/cancer/gene/detail', id, name),
  },
];

const Content = ({ data }: { data: CancerData }) => {
  const [index, setIndex] = useState(0);
  const { caption, listOf, open } = tabs[index];
  const list = listOf(data);
  return (
    <>
      <Tabs
        list={tabs}
        currentTabIndex={index}
        colorSelected={CORNFLOWER_BLUE}
        changeSelectedTab={setIndex}
      />
      <ItemList
        // Each tab starts at its top.
        key={index}
        list={list}
        Row={Row}
        rowHeight={49}
        onPress={open}
        renderHeader={() => (
          <SectionCaption title={`${caption} (${list.length}项)`} result="是否发生突变" />
        )}
        hasStickyHeaders
      />
    </>
  );
};

/** The hereditary tumours and the genes that were examined for mutations. */
export const CancerList = () => (
  <ListBase<CancerData>
    headerTitle="遗传性肿瘤"
    headerBackground={CORNFLOWER_BLUE}
    name="cancerList"
    fetchList={fetchCancerList}
    renderContent={(data) => <Content data={data} />}
  />
);

const styles = StyleSheet.create({ result: { ...textStyles.secondary, flexShrink: 0 } });
