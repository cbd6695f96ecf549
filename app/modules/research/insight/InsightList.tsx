import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { EmptyPage } from '@/components/EmptyPage';
import { BaseErrorHandle } from '@/components/errors/BaseErrorHandle';
import { PageLoading } from '@/components/errors/PageLoading';
import { IconFont } from '@/components/IconFont';
import { ListLoading } from '@/components/ListLoading';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import { PullToRefresh } from '@/components/PullToRefresh';
import { ACTION_BLUE, PURE_WHITE, spacing, textStyles } from '@/components/tokens';
import { usePagedList } from '@/components/usePagedList';
import { appConstants } from '@/core/constants';
import { getBarcode, hasSNPLocusSct } from '@/core/state/selectors';
import { useAppSelector } from '@/core/state/store';
import { navigator } from '@/navigation/navigator';
import { getDiscoveryList, type PhenomeDiscovery } from '../api/discoveries';
import { InsightListCard } from './InsightListCard';

const SIZE = 10;

/** The next finding needs answers, from those who can give them. */
const Invitation = () => (
  <Pressable
    accessibilityRole="button"
    onPress={() => navigator.push('research/questionnaire/list')}
    style={({ pressed }) => [styles.invitation, pressed && styles.pressed]}
  >
    <Text style={textStyles.secondary}>参与研究问卷，助力小发现探索</Text>
    <View style={styles.link}>
      <Text style={styles.linkText}>去填写</Text>
      <IconFont name="ic_20_arrow_small" size={12} color={ACTION_BLUE} />
    </View>
  </Pressable>
);

const Insights = () => {
  const barcode = useAppSelector((state) => getBarcode(state));
  const hasGeneSct = useAppSelector(hasSNPLocusSct);
  const { list, isEnd, isLoading, isRefreshing, error, listProps, refresh, loadMore } =
    usePagedList<PhenomeDiscovery>({
      subject: barcode,
      getKey: ({ id }) => id,
      fetchPage: async (page) => {
        const { data } = await getDiscoveryList(barcode, page, SIZE);
        const received = data?.list ?? [];
        return { list: received, isEnd: received.length !== SIZE };
      },
    });
  if (error && !list.length) {
    return <BaseErrorHandle code={error.errorCode} reload={refresh} hasPaddingTop={false} />;
  }
  if (!list.length && !isEnd) return <PageLoading />;
  return (
    <FlatList
      {...listProps}
      refreshing={undefined}
      onRefresh={undefined}
      refreshControl={<PullToRefresh onRefresh={refresh} />}
      onEndReachedThreshold={0.1}
      showsVerticalScrollIndicator={false}
      ListEmptyComponent={<EmptyPage text="敬请期待" />}
      ListFooterComponent={
        isEnd && hasGeneSct ? (
          <Invitation />
        ) : (
          <ListLoading
            isShow={isLoading && !isRefreshing}
            isEnd={isEnd}
            endText=""
            onRetry={error && loadMore}
          />
        )
      }
      renderItem={({ item: { id, backgroundImg, description, likeCount } }) => (
        <InsightListCard
          image={backgroundImg}
          description={description}
          likeCount={likeCount}
          handlePress={() => navigator.push('research/insight/detailpage', { discoverId: id })}
        />
      )}
      contentContainerStyle={styles.content}
    />
  );
};

/** Everything that research has found, the newest first. */
export const InsightList = () => (
  <View style={styles.page}>
    <KLNavigationBar left="back" middle="小发现" right="placeholder" />
    <Insights />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: appConstants.secondaryHeaderHeight, backgroundColor: PURE_WHITE },
  content: { paddingBottom: spacing.xl + appConstants.touchBarHeight },
  invitation: { alignItems: 'center', gap: spacing.xs, paddingVertical: spacing.xl },
  pressed: { opacity: 0.4 },
  link: { flexDirection: 'row', alignItems: 'center' },
  linkText: { ...textStyles.secondary, color: ACTION_BLUE },
});
