import { ScrollView, StyleSheet, View } from 'react-native';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import { upgradeTrack } from '@/components/productUpgrade';
import { PAGE_GROUND, PURE_WHITE, RED, spacing } from '@/components/tokens';
import { useScrolled } from '@/components/useScrolled';
import { appConstants } from '@/core/constants';
import { alertService } from '@/core/overlays/alertService';
import { resultCodes } from '@/core/resultCodes';
import { textParam } from '@/core/routeParams';
import { getBarcode, getCurrentSctPersonSelector } from '@/core/state/selectors';
import { stateStore, useAppSelector } from '@/core/state/store';
import { BaseScreen } from '@/navigation/BaseScreen';
import { navigator } from '@/navigation/navigator';
import { alertMissing } from '../alertMissing';
import { loadUpdateItems } from '../api/updates';
import { CardLock } from '../cards/CardLock';
import { ClassifyEntryCard } from '../cards/ClassifyEntryCard';
import { openItemDetail } from '../categories/openCategoryItem';
import { SearchHeader } from '../lists/v2/SearchHeader';
import { hasLock, isLocked } from '../locks';
import { singleProductPiwik } from '../reportActions';
import { isEmptyData } from '../state/isEmptyData';
import { changeSkinClassifyUpdateState, fetchSkinClassify } from '../state/skin';
import type { UpdateItem } from '../updates/UpdateLogView';
import { UpdateNotices } from '../updates/UpdateNotices';
import type { SkinCategory, SkinClasses, SkinPlanCard } from './types';

interface Params {
  /** The category whose news show. */
  id?: unknown;
}

const openUpgrade = (name: string) => {
  singleProductPiwik();
  upgradeTrack(`健康-皮肤管理-${name}-点击解锁`, '', '');
};

const openCategory = (category: SkinCategory) => {
  const { categoryId, name, resultDescription } = category;
  if (isLocked(category)) openUpgrade(name);
  else if (resultDescription) alertMissing(resultDescription);
  else {
    stateStore.dispatch(changeSkinClassifyUpdateState(categoryId));
    navigator.push('v2/report/skin/scene', { entryId: categoryId });
  }
};

/** What is new here are classes: one that has been opened loses its dot too. */
const openNews = (item: UpdateItem) => {
  const itemId = String(item.itemId);
  stateStore.dispatch(changeSkinClassifyUpdateState(itemId));
  openItemDetail({ ...item, itemId });
};

const openPlan = (plan: SkinPlanCard) => {
  const { basic, share } = getCurrentSctPersonSelector(stateStore.getState());
  if (isLocked(plan)) openUpgrade('护肤方案');
  else if (!plan.showGuide) navigator.push('v2/report/skin/plan/detail');
  else if (share?.isShare) {
    alertService.alert(`${basic?.name}还未设置护肤目标，您暂时无法查看`, '', [
      { text: '我知道了' },
    ]);
  } else navigator.push('v2/report/skin/plan/guide');
};

interface ContentProps {
  barcode: string;
  updateItems: UpdateItem[];
  dropUpdateItems: (itemIds: string[]) => void;
}

const Content = ({ barcode, updateItems, dropUpdateItems }: ContentProps) => {
  const { isScrolled, onScroll } = useScrolled();
  const { sceneResult, skinPlan }: SkinClasses = useAppSelector(
    ({ report }) => report.skinClassify.classifyData,
  );
  return (
    <>
      <KLNavigationBar
        left="back"
        middle="皮肤管理"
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
        <UpdateNotices
          barcode={barcode}
          items={updateItems}
          onPress={openNews}
          onDrop={dropUpdateItems}
        />
        <View style={styles.cards}>
          {sceneResult?.list?.map((category) => (
            <View key={category.categoryId}>
              <ClassifyEntryCard
                title={category.name}
                icon={category.sceneClassifyIcon}
                gradientColor={[category.startColor, category.endColor]}
                onPress={() => openCategory(category)}
              >
                {hasLock(category) && <CardLock fillColor={PURE_WHITE} />}
              </ClassifyEntryCard>
              {category.hasNewUpdate && (
                <View accessible accessibilityLabel="有新内容" style={styles.dot} />
              )}
            </View>
          ))}
          {!isEmptyData(skinPlan) && (
            <ClassifyEntryCard
              title={skinPlan!.title ?? ''}
              icon={skinPlan!.planClassifyIcon}
              gradientColor={[skinPlan!.startColor, skinPlan!.endColor]}
              onPress={() => openPlan(skinPlan!)}
            >
              {hasLock(skinPlan!) && <CardLock fillColor={PURE_WHITE} />}
            </ClassifyEntryCard>
          )}
        </View>
      </ScrollView>
    </>
  );
};

/** What the genes say of the skin, by classes, and the way to the skin care plan. */
export class SkinClassify extends BaseScreen<Params, UpdateItem[]> {
  static hasOwnHeader = true;

  getSubject = () => getBarcode(stateStore.getState());

  getNavBarConfig = () => ({ left: 'back', middle: '皮肤管理' }) as const;

  componentDidFocus() {
    // The store may have been emptied. The first load is on its way when the screen opens.
    if (this.content) void this.refresh();
  }

  /** The classes stand in the store, which marks them as read. */
  fetchData = async () => {
    const [classes, updateItems] = await Promise.all([
      stateStore.dispatch(fetchSkinClassify()),
      loadUpdateItems(this.getSubject(), textParam(this.props.id), this.content),
    ]);
    if (!classes.sceneResult) throw { errorCode: resultCodes.SOURCE_ERROR };
    return updateItems;
  };

  private dropUpdateItems = (itemIds: string[]) =>
    this.changeContent((items) => items.filter(({ itemId }) => !itemIds.includes(itemId)));

  renderContent = (updateItems: UpdateItem[]) => (
    <Content
      barcode={this.getSubject()}
      updateItems={updateItems}
      dropUpdateItems={this.dropUpdateItems}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PAGE_GROUND },
  content: { paddingBottom: spacing.xl + appConstants.touchBarHeight },
  cards: { gap: 15, marginTop: spacing.lg, marginHorizontal: spacing.lg },
  dot: {
    position: 'absolute',
    top: -6,
    right: -6,
    width: 16,
    height: 16,
    borderWidth: 1,
    borderColor: PURE_WHITE,
    borderRadius: 8,
    backgroundColor: RED,
  },
});
