import { Text } from 'react-native';
import { Item } from '@/components/Item';
import { RowGroup } from '@/components/RowGroup';
import { textStyles } from '@/components/tokens';
import type { UserGuideItem } from '../api/laboratory';

interface Props {
  dataList: UserGuideItem[];
  handlePress: (item: UserGuideItem) => void;
}

/** Articles on how research works here. */
export const UserGuideList = ({ dataList, handlePress }: Props) =>
  dataList.length > 0 && (
    <RowGroup>
      {dataList.map((item) => (
        <Item
          key={item.id}
          leftComponent={
            <Text numberOfLines={1} style={textStyles.body}>
              {item.title}
            </Text>
          }
          handlePress={() => handlePress(item)}
        />
      ))}
    </RowGroup>
  );
