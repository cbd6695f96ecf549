import { StyleSheet, Text } from 'react-native';
import { FONT_BLACK, FONT_GRAY, textStyles } from '@/components/tokens';
import { getBirthPlace } from '@/core/utils';

/** Where a relative's family comes from; nothing if the relative hasn't entered it. */
export const NativePlace = ({ birthplace }: { birthplace?: string }) => {
  // A whole province has "全部" for its city and for its district.
  const place = getBirthPlace(birthplace?.replace('全部', ''))?.trim();
  if (!place || place === '未填写籍贯地') return null;
  return <Text style={[styles.place, place === '籍贯地保密' && styles.secret]}>{place}</Text>;
};

const styles = StyleSheet.create({
  place: { ...textStyles.secondary, color: FONT_BLACK },
  secret: { color: FONT_GRAY },
});
