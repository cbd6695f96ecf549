import { StyleSheet, Text } from 'react-native';
import { textStyles } from '@/components/tokens';
import { formatDate } from '@/core/utils';
import type { ItemDetail } from './types';

/** The date of an item's newest version, unless its update logs tell it. */
export const UpdateTime = ({ data }: { data: ItemDetail & { detail?: ItemDetail } }) => {
  const { updateTime, updateLogs, detail } = data;
  const isToldByLogs = !!updateLogs?.length && (!detail || !!detail.updateLogs?.length);
  if (!updateTime || isToldByLogs) return null;
  return (
    <Text style={styles.text}>
      最新更新日期：
      {typeof updateTime === 'number' ? formatDate(updateTime, 'yyyy-MM-dd') : updateTime}
    </Text>
  );
};

const styles = StyleSheet.create({ text: { ...textStyles.note, textAlign: 'center' } });
