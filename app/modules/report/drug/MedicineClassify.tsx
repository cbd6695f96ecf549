import { memo } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import { Item } from '@/components/Item';
import { DEEP_LILAC, textStyles } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { navigator } from '@/navigation/navigator';
import { GroupedList, type RowProps } from '../lists/GroupedList';
import { ItemTitle } from '../lists/ItemTitle';
import { ListBase } from '../lists/ListBase';
import { ReadingGuide } from '../lists/ReadingGuide';
import { fetchMedicineClassify } from '../state/moduleLists';

interface DrugClass {
  id: string;
  name: string;
  total?: number;
}

const openDrugClass = ({ name }: DrugClass) =>
  navigator.push('report/medicine/list', { entryId: name, entryName: name });

const Row = memo(({ item, isLast, onPress }: RowProps<DrugClass>) => (
  <Item
    leftComponent={
      <>
        <Image
          accessible={false}
          source={{ uri: `${appConstants.iconUrl}${encodeURIComponent(item.name)}.png` }}
          style={styles.icon}
        />
        <ItemTitle name={item.name}>
          {item.total !== undefined && (
            <Text style={textStyles.secondary}>{`共${item.total}项`}</Text>
          )}
        </ItemTitle>
      </>
    }
    handlePress={() => onPress(item)}
    hasBottomBorder={!isLast}
  />
));

export const MedicineClassify = () => (
  <ListBase<{ list?: DrugClass[] }>
    headerTitle="药物反应"
    headerBackground={DEEP_LILAC}
    name="medicineClassify"
    fetchList={fetchMedicineClassify}
    renderContent={({ list = [] }) => (
      <GroupedList
        sections={[{ key: 'classes', data: list }]}
        keyOf={({ id, name }) => id ?? name}
        Row={Row}
        onPress={openDrugClass}
        header={<ReadingGuide type="drug" />}
      />
    )}
  />
);

const styles = StyleSheet.create({ icon: { width: 40, height: 40 } });
