import { Pressable, StyleSheet, Text, View } from 'react-native';
import { KLLightMarkText } from '@/components/KLLightMarkText';
import { Loading } from '@/components/Loading';
import { SectionHeading } from '@/components/SectionHeading';
import {
  ACTION_BLUE,
  ICON_GREY,
  LINE,
  PURE_WHITE,
  radii,
  spacing,
  textStyles,
} from '@/components/tokens';
import { usePagedList } from '@/components/usePagedList';
import { showFailure } from '@/core/overlays/showFailure';
import { screenMetrics } from '@/core/screenMetrics';
import {
  getSearchFromModuleApi,
  type ResearchModule,
  type ResearchSearchHit,
} from '../api/healthRecords';
import { PAGE_SIZE } from './useResearchSearch';

interface Props {
  title: string;
  module: ResearchModule;
  /** What was looked for. */
  text: string;
  /** Differs from search to search. */
  searchId: number;
  /** The first page, which came with the search. */
  hits: ResearchSearchHit[];
  onPress: (hit: ResearchSearchHit) => void;
}

/** What a search has found of one kind, with further hits on demand. */
export const SearchSection = ({ title, module, text, searchId, hits, onPress }: Props) => {
  const toPage = (list: ResearchSearchHit[]) => ({ list, isEnd: list.length < PAGE_SIZE });
  const { list, isEnd, isLoading, loadMore } = usePagedList<ResearchSearchHit>({
    subject: searchId,
    getKey: ({ id }) => id,
    fetchPage: async (page) => {
      if (page === 0) return toPage(hits);
      try {
        const { data } = await getSearchFromModuleApi(page, PAGE_SIZE, text, module);
        return toPage(data?.list ?? []);
      } catch (error) {
        showFailure(error, '加载失败，请稍后重试');
        throw error;
      }
    },
  });
  const shown = list.length ? list : hits;
  const hasMore = shown.length >= PAGE_SIZE && !isEnd;
  return (
    <View>
      <SectionHeading title={title} />
      <View style={styles.card}>
        {shown.map((hit, index) => (
          <Pressable
            key={hit.id}
            accessibilityRole="button"
            onPress={() => onPress(hit)}
            style={({ pressed }) => [
              styles.row,
              index > 0 && styles.ruled,
              pressed && styles.pressed,
            ]}
          >
            <KLLightMarkText
              tag="light"
              content={hit.highlightTitle}
              normalStyle={styles.text}
              lightStyle={styles.light}
            />
          </Pressable>
        ))}
        {hasMore && (
          <Pressable
            accessibilityRole="button"
            disabled={isLoading}
            onPress={loadMore}
            style={[styles.more, styles.ruled]}
          >
            <Text style={styles.moreText}>查看更多</Text>
            {isLoading && <Loading size="sm" isBlur={false} />}
          </Pressable>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { paddingLeft: spacing.lg, borderRadius: radii.card, backgroundColor: PURE_WHITE },
  row: { justifyContent: 'center', minHeight: 66, paddingRight: spacing.lg },
  ruled: { borderTopWidth: screenMetrics.onePt, borderTopColor: LINE },
  pressed: { opacity: 0.4 },
  text: { ...textStyles.body, color: ICON_GREY },
  light: { color: ACTION_BLUE },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    minHeight: 48,
    paddingRight: spacing.lg,
  },
  moreText: { ...textStyles.secondary, color: ACTION_BLUE },
});
