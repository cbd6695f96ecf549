import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PAGE_GROUND } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { ReportBody } from '../../ReportBody';
import { isEmptyData } from '../../state/isEmptyData';

interface Props {
  /** Floats over the list. */
  bar: ReactNode;
  loading: boolean;
  data: unknown;
  load: () => void;
  /** The list, once there is one. */
  renderList: () => ReactNode;
}

export const ListPage = ({ bar, loading, data, load, renderList }: Props) => (
  <View style={styles.page}>
    {bar}
    {loading || isEmptyData(data) ? (
      <View style={styles.belowBar}>
        <ReportBody loading={loading} code={data} heavyLoadFunc={load} />
      </View>
    ) : (
      renderList()
    )}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PAGE_GROUND },
  belowBar: { flex: 1, paddingTop: appConstants.secondaryHeaderHeight },
});
