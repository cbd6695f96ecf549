import { observer } from 'mobx-react';
import { type RefObject, useState } from 'react';
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native';
import { ListLoading } from '@/components/ListLoading';
import { LINE, PURE_WHITE, spacing } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { screenMetrics } from '@/core/screenMetrics';
import { getBarcode, getDetectionSelector, hasSNPLocusSct } from '@/core/state/selectors';
import { useAppSelector } from '@/core/state/store';
import { feedStore } from '@/core/stores/FeedStore';
import { device } from '@/platform/device';
import { ActivityEntrance, type ActivityEntry } from '../ActivityEntrance';
import { AnniversaryActivityEntrance } from '../AnniversaryActivityEntrance';
import { DetectProgressEntry } from '../detection/DetectProgressEntry';
import type { WaitingDetectionStatus } from '../detection/types';
import { Row } from '../rows/Row';
import type { FeedItem } from '../types';
import { GridArea } from './GridArea';
import { HomeBar } from './HomeBar';
import { RecommendList } from './RecommendList';

/** What stands above the articles and comes by requests of its own. */
export interface HomeParts {
  statusList: WaitingDetectionStatus[];
  shareBarData: ActivityEntry;
  /** The anniversary's banner takes the place of the campaign's. */
  showAnniversaryActivity: boolean;
}

const barHeight = appConstants.secondaryHeaderHeight + appConstants.extraHeight;

const Header = observer(({ statusList, shareBarData, showAnniversaryActivity }: HomeParts) => {
  const hasAncestry = useAppSelector(hasSNPLocusSct);
  const detection = useAppSelector((state) => getDetectionSelector(getBarcode(state), state));
  return (
    <View style={styles.header}>
      <DetectProgressEntry statusList={statusList} />
      <RecommendList list={feedStore.recommendList as FeedItem[]} />
      <GridArea />
      {showAnniversaryActivity ? (
        <AnniversaryActivityEntrance />
      ) : (
        hasAncestry && (
          <ActivityEntrance
            entryData={shareBarData}
            scene={appConstants.userShareScene.feedHome}
            productId={detection?.product.id}
          />
        )
      )}
      <View style={styles.line} />
    </View>
  );
});

interface Props extends HomeParts {
  ref: RefObject<FlatList | null>;
  isRefreshing: boolean;
  isListLoading: boolean;
  hasListFailed: boolean;
  onRefresh: () => void;
  loadMore: () => void;
}

const renderItem = ({ item }: { item: FeedItem }) => <Row item={item} />;
const keyExtractor = ({ id }: FeedItem) => id;

export const HomeFeed = observer(
  ({ ref, isRefreshing, isListLoading, hasListFailed, onRefresh, loadMore, ...parts }: Props) => {
    const [blurHeader, setBlurHeader] = useState(false);
    const articles = feedStore.articleList as FeedItem[];
    return (
      <View style={styles.page}>
        <HomeBar isBlur={blurHeader} />
        <FlatList
          ref={ref}
          testID="feed"
          data={articles}
          renderItem={renderItem}
          keyExtractor={keyExtractor}
          initialNumToRender={5}
          windowSize={5}
          onEndReached={hasListFailed ? undefined : loadMore}
          onEndReachedThreshold={0.1}
          onScroll={({ nativeEvent }) => setBlurHeader(nativeEvent.contentOffset.y > 0)}
          refreshControl={
            <RefreshControl
              refreshing={isRefreshing}
              onRefresh={onRefresh}
              title="加载中..."
              progressViewOffset={device.os === 'android' ? barHeight - 50 : barHeight}
            />
          }
          ListHeaderComponent={<Header {...parts} />}
          ListFooterComponent={
            articles.length > 0 ? (
              <View style={styles.footer}>
                <ListLoading
                  isShow={isListLoading}
                  isEnd={feedStore.isListEnd}
                  onRetry={hasListFailed ? loadMore : undefined}
                />
              </View>
            ) : null
          }
        />
      </View>
    );
  },
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PURE_WHITE },
  header: { marginTop: barHeight },
  line: { height: screenMetrics.onePt, marginHorizontal: 20, backgroundColor: LINE },
  footer: { minHeight: 64, justifyContent: 'center', paddingVertical: spacing.lg },
});
