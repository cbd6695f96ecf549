import { ScrollView, StyleSheet, View } from 'react-native';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import { gotoProductUpgrade, upgradeTrack } from '@/components/productUpgrade';
import { PAGE_GROUND, PURE_WHITE, spacing } from '@/components/tokens';
import { useScrolled } from '@/components/useScrolled';
import { appConstants } from '@/core/constants';
import { resultCodes } from '@/core/resultCodes';
import { textParam } from '@/core/routeParams';
import { getBarcode, getCurrentSctPersonSelector } from '@/core/state/selectors';
import { stateStore } from '@/core/state/store';
import { BaseScreen } from '@/navigation/BaseScreen';
import { navigator } from '@/navigation/navigator';
import { alertMissing } from '../../alertMissing';
import { loadUpdateItems } from '../../api/updates';
import { CardLock } from '../../cards/CardLock';
import { ClassifyEntryCard } from '../../cards/ClassifyEntryCard';
import { openItemDetail } from '../../categories/openCategoryItem';
import { Overview } from '../../lists/v2/Overview';
import { SearchHeader } from '../../lists/v2/SearchHeader';
import { hasLock, isLocked } from '../../locks';
import { singleProductPiwik } from '../../reportActions';
import { fetchFitnessClassifyV2, fetchFitnessNutritionPlan } from '../../state/fitnessPlan';
import { isEmptyData } from '../../state/isEmptyData';
import type { UpdateItem } from '../../updates/UpdateLogView';
import { UpdateNotices } from '../../updates/UpdateNotices';
import { openPlan } from './openPlan';
import type { FitnessCategoryEntry, FitnessOverview, WeightLossPlanCard } from './types';

interface Params {
  /** The category whose news show. */
  id?: unknown;
}

const openCategory = (entry: FitnessCategoryEntry) => {
  const { id, title = '', resultDescription, showCategoryList } = entry;
  if (isLocked(entry)) {
    singleProductPiwik();
    upgradeTrack(`健康-运动健身-${title}-点击解锁`, '', '');
  } else if (resultDescription) {
    alertMissing(resultDescription);
  } else {
    const route = showCategoryList ? 'classify-list' : 'scene';
    navigator.push(`v2/report/fitness/${route}`, { entryId: id });
  }
};

const openUpgrade = (barcode: string) => {
  upgradeTrack('健康-运动健身-必读清单-点击解锁', '', '');
  gotoProductUpgrade(barcode, 'REPORT_OVERVIEW');
};

interface Loaded {
  report: Partial<FitnessOverview>;
  plan: Partial<WeightLossPlanCard>;
  updateItems: UpdateItem[];
}

interface ContentProps {
  barcode: string;
  loaded: Loaded;
  dropUpdateItems: (itemIds: string[]) => void;
}

const Content = ({ barcode, loaded, dropUpdateItems }: ContentProps) => {
  const { report, plan, updateItems } = loaded;
  const { isScrolled, onScroll } = useScrolled();
  const categories = (report.geneModule?.list ?? []).flatMap(
    ({ subCategorylist }) => subCategorylist ?? [],
  );
  return (
    <>
      <KLNavigationBar
        left="back"
        middle="运动健身"
        right="placeholder"
        isBlur={isScrolled}
        hasBottomBorder={isScrolled}
      />
      <ScrollView
        onScroll={onScroll}
        scrollEventThrottle={80}
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        <SearchHeader />
        <Overview overview={report.overview} handlePress={() => openUpgrade(barcode)} />
        <UpdateNotices
          barcode={barcode}
          items={updateItems}
          onPress={openItemDetail}
          onDrop={dropUpdateItems}
        />
        <View style={styles.cards}>
          {categories.map((entry) => (
            <ClassifyEntryCard
              key={entry.id}
              title={entry.name}
              icon={entry.sceneClassifyIcon}
              gradientColor={[entry.startColor, entry.endColor]}
              onPress={() => openCategory(entry)}
            >
              {hasLock(entry) && <CardLock fillColor={PURE_WHITE} />}
            </ClassifyEntryCard>
          ))}
          {!isEmptyData(plan) && (
            <ClassifyEntryCard
              title={plan.title ?? ''}
              icon={plan.planClassifyIcon}
              gradientColor={[plan.startColor, plan.endColor]}
              onPress={() => openPlan(plan, getCurrentSctPersonSelector(stateStore.getState()))}
            >
              {hasLock(plan) && <CardLock fillColor={PURE_WHITE} />}
            </ClassifyEntryCard>
          )}
        </View>
      </ScrollView>
    </>
  );
};

/** What the genes say of sport, by classes, and the way to the weight-loss plan. */
export class FitnessClassify extends BaseScreen<Params, Loaded> {
  static hasOwnHeader = true;

  getSubject = () => getBarcode(stateStore.getState());

  getNavBarConfig = () => ({ left: 'back', middle: '运动健身' }) as const;

  componentDidFocus() {
    // A plan may have come or gone. The first load is on its way when the screen opens.
    if (this.content) void this.refresh();
  }

  fetchData = async (): Promise<Loaded> => {
    const { dispatch } = stateStore;
    const [report, plan, updateItems] = await Promise.all([
      dispatch(fetchFitnessClassifyV2()),
      dispatch(fetchFitnessNutritionPlan()),
      loadUpdateItems(this.getSubject(), textParam(this.props.id), this.content?.updateItems),
    ]);
    if (isEmptyData(report) && isEmptyData(plan)) throw { errorCode: resultCodes.SOURCE_ERROR };
    return { report, plan, updateItems };
  };

  private dropUpdateItems = (itemIds: string[]) =>
    this.changeContent(({ updateItems, ...loaded }) => ({
      ...loaded,
      updateItems: updateItems.filter(({ itemId }) => !itemIds.includes(itemId)),
    }));

  renderContent = (loaded: Loaded) => (
    <Content barcode={this.getSubject()} loaded={loaded} dropUpdateItems={this.dropUpdateItems} />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PAGE_GROUND },
  content: { paddingBottom: spacing.xl + appConstants.touchBarHeight },
  cards: { gap: 15, marginTop: spacing.lg, marginHorizontal: spacing.lg },
});
