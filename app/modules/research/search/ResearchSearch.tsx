import { ScrollView, StyleSheet, View } from 'react-native';
import { EmptyPage } from '@/components/EmptyPage';
import { BaseErrorHandle } from '@/components/errors/BaseErrorHandle';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import { PullToRefresh } from '@/components/PullToRefresh';
import { PAGE_GROUND, spacing } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { navigator } from '@/navigation/navigator';
import type { ResearchSearchHit } from '../api/healthRecords';
import { openLaboratory } from '../laboratory/openLaboratory';
import { SearchSection } from './SearchSection';
import { useResearchSearch } from './useResearchSearch';

const sections = [
  { key: 'questionnaireGroup', module: 'QUESTIONNAIRE_GROUP', title: '研究问卷' },
  { key: 'phenomeDiscovery', module: 'PHENOME_DISCOVERY', title: '小发现' },
  { key: 'prototype', module: 'PROTOTYPE', title: '研究进展' },
] as const;

const gotoDetail = ({ id, module }: ResearchSearchHit) => {
  if (module === 'QUESTIONNAIRE_GROUP') {
    navigator.push('research/questionnaire/overview', { entryId: id, status: true });
  } else if (module === 'PHENOME_DISCOVERY') {
    navigator.push('research/insight/detailpage', { discoverId: id });
  } else if (module === 'PROTOTYPE') openLaboratory();
};

/** Finds questionnaires, discoveries and projects by a word. */
export const ResearchSearch = () => {
  const { outcome, isLoading, changeText, refresh } = useResearchSearch();
  const { text = '', id = 0, found, error } = outcome ?? {};
  const filled = sections.filter(({ key }) => found?.[key]?.length);
  return (
    <View style={styles.page}>
      <KLNavigationBar
        left="none"
        middle={{
          type: 'searchTextInput',
          params: { placeholder: '搜索你感兴趣的研究', changeText },
        }}
        right={{ type: 'textButton', params: { text: '取消', onPress: () => navigator.pop() } }}
      />
      {error ? (
        <BaseErrorHandle code={error.errorCode} reload={refresh} hasPaddingTop={false} />
      ) : (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          refreshControl={<PullToRefresh onRefresh={refresh} />}
          contentContainerStyle={styles.content}
        >
          {filled.map(({ key, module, title }) => (
            <SearchSection
              key={key}
              title={title}
              module={module}
              text={text}
              searchId={id}
              hits={found?.[key] ?? []}
              onPress={gotoDetail}
            />
          ))}
          {!filled.length && !!text && !isLoading && <EmptyPage text="未找到相关内容" />}
        </ScrollView>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: appConstants.secondaryHeaderHeight, backgroundColor: PAGE_GROUND },
  content: {
    flexGrow: 1,
    gap: spacing.xl,
    padding: spacing.lg,
    paddingBottom: spacing.xl + appConstants.touchBarHeight,
  },
});
