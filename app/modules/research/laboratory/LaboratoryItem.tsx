import { Image, StyleSheet, Text } from 'react-native';
import { Item } from '@/components/Item';
import { LABORATORY_LIST_SMALL } from '@/components/thumbnails';
import {
  FONT_LIGHT_BLACK,
  PAGE_GROUND,
  PURE_WHITE,
  RED,
  radii,
  spacing,
  textStyles,
} from '@/components/tokens';
import { appConstants } from '@/core/constants';
import type { PrototypeItem } from '../api/laboratory';

const { newItem, hatched } = appConstants.laboratoryStatus;

const LabItemModelTag = ({ status, alertTxt, alertColor }: PrototypeItem) => {
  const isNew = status === newItem;
  if (!isNew && status !== hatched) return null;
  return (
    <Text
      style={[
        styles.tag,
        isNew ? styles.new : styles.hatched,
        !!alertColor && { backgroundColor: alertColor },
      ]}
    >
      {alertTxt || (isNew ? '新项目' : '已孵化')}
    </Text>
  );
};

interface Props {
  data: PrototypeItem;
  handlePress: () => void;
}

export const LaboratoryItem = ({ data, handlePress }: Props) => {
  const { name, icon } = data;
  return (
    <Item
      isFlat
      paddingVertical={11}
      leftComponent={
        <>
          <Image
            accessible={false}
            source={icon ? { uri: `${icon}!${LABORATORY_LIST_SMALL}` } : undefined}
            style={styles.picture}
          />
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
        </>
      }
      rightComponent={<LabItemModelTag {...data} />}
      handlePress={handlePress}
      style={styles.row}
    />
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 84, marginHorizontal: spacing.lg },
  picture: { width: 66, height: 66, borderRadius: radii.button, backgroundColor: PAGE_GROUND },
  name: { ...textStyles.cardTitle, flex: 1 },
  tag: {
    ...textStyles.note,
    paddingHorizontal: 6,
    borderRadius: radii.tag,
    overflow: 'hidden',
  },
  new: { color: PURE_WHITE, backgroundColor: RED },
  hatched: { color: FONT_LIGHT_BLACK, backgroundColor: PURE_WHITE },
});
