import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import { PAGE_GROUND, spacing } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { nothingToFind } from '@/core/requests/apiError';
import { getCurrentSctPersonSelector } from '@/core/state/selectors';
import { useAppSelector } from '@/core/state/store';
import type { AppThunk } from '@/core/state/types';
import { ReportBody } from '../ReportBody';
import { isEmptyData } from '../state/isEmptyData';
import { type ListedItem, NextItem } from './NextItem';
import { ThemeColor } from './themeColor';
import type { ItemDetail } from './types';
import { UpdateTime } from './UpdateTime';
import { useReportDetail } from './useReportDetail';

interface Props<Detail> {
  entryId: string;
  fetchData: (entryId: string) => AppThunk;
  headerBackground: string;
  listData?: ListedItem[];
  /** Draws the item below the bar; `footer` belongs at the end of what scrolls. */
  renderContent: (detailData: Detail, footer: ReactNode) => ReactNode;
}

const { SWITCH_BARCODE } = appConstants.bottomPopupChannel;

/** The screen of a report item that begins with a picture; otherwise like `ReportDetailBase`. */
export const DetailFullHeaderBase = <Detail extends ItemDetail>({
  entryId,
  fetchData,
  headerBackground,
  listData,
  renderContent,
}: Props<Detail>) => {
  if (typeof entryId !== 'string') throw nothingToFind('entryId不是字符串');
  const { detailData, loading, load } = useReportDetail(entryId, fetchData);
  const { basic } = useAppSelector(getCurrentSctPersonSelector);
  if (isEmptyData(detailData)) {
    return (
      <View style={styles.screen}>
        <ReportBody loading={loading} code={detailData} heavyLoadFunc={load} />
      </View>
    );
  }
  const record = detailData as Detail;
  const isLast = !listData || listData.at(-1)?.id === entryId;
  return (
    <ThemeColor value={headerBackground}>
      <View style={[styles.screen, styles.belowBar]}>
        <KLNavigationBar
          left="back"
          middle={{
            type: 'avatarText',
            params: { avatarUrl: basic?.avatar, name: basic?.name },
          }}
          right={{ type: 'menu', params: { shareChannels: [SWITCH_BARCODE] } }}
        />
        {renderContent(
          record,
          <View style={[styles.footer, isLast && styles.end]}>
            <UpdateTime data={{ updateTime: record.updateTime }} />
            <NextItem isStrict entryId={entryId} listData={listData} />
          </View>,
        )}
      </View>
    </ThemeColor>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: PAGE_GROUND },
  belowBar: {
    paddingTop: appConstants.secondaryHeaderHeight,
    paddingBottom: appConstants.touchBarHeight,
  },
  footer: { gap: spacing.xs, paddingHorizontal: spacing.lg },
  end: { paddingBottom: 80 },
});
