import { StyleSheet, Text, View } from 'react-native';
import type { DetectionPerson } from '@/core/types';
import { FONT_BLACK, FONT_LIGHT_BLACK, fonts } from '../tokens';
import { IconAvatar } from './IconAvatar';

interface Props {
  item: Partial<DetectionPerson>;
  /** The person is the current one. */
  isMain?: boolean;
  /** What the person is to the user, for instance. */
  subName?: string;
}

/** The content of a person's row. */
export const SctPersonItem = ({ item, isMain = false, subName = '' }: Props) => (
  <View style={styles.row}>
    <IconAvatar
      size="sm"
      imgUri={item.basic?.avatar}
      name={item.basic?.name}
      isShare={item.share?.isShare === true}
    />
    <Text numberOfLines={1} style={[styles.name, isMain && fonts.medium]}>
      {item.basic?.name}
      {!!subName && <Text style={styles.subName}>（{subName}）</Text>}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  name: { ...fonts.regular, flexShrink: 1, marginLeft: 6, fontSize: 16, color: FONT_BLACK },
  subName: { ...fonts.regular, color: FONT_LIGHT_BLACK },
});
