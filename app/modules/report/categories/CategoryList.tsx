import { StyleSheet, View } from 'react-native';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import { gotoProductUpgrade, upgradeTrack } from '@/components/productUpgrade';
import { postHandleLog } from '@/core/api/logs';
import { appConstants } from '@/core/constants';
import { latest } from '@/core/requests/latest';
import { resultCodes } from '@/core/resultCodes';
import { textParam } from '@/core/routeParams';
import { ownsPerson } from '@/core/state/ownership';
import { getBarcode } from '@/core/state/selectors';
import { stateStore } from '@/core/state/store';
import { briefly } from '@/core/utils';
import { BaseScreen } from '@/navigation/BaseScreen';
import { dlParse } from '@/navigation/deepLinks';
import { getReportGuideCategories } from '../api/home';
import { getUpdateItems } from '../api/updates';
import { Overview, overviewHeight } from '../lists/v2/Overview';
import { isEmptyData } from '../state/isEmptyData';
import type { UpdateItem } from '../updates/UpdateLogView';
import { UpdateNotices } from '../updates/UpdateNotices';
import { openItemDetail, openLockDetail } from './openCategoryItem';
import { ReportList } from './ReportList';
import type { CategoryReportItem, ReportCategory } from './types';

interface Params {
  /** The category. */
  id?: unknown;
  moduleId?: unknown;
}

interface State {
  updateItems: UpdateItem[];
}

const { productStatus, secondaryHeaderHeight } = appConstants;
const ignoreFailure = () => {};

/** One category of a second-generation report. */
export class CategoryList extends BaseScreen<Params, ReportCategory, State> {
  static hasOwnHeader = true;

  state: State & { loading?: boolean } = { updateItems: [] };

  getSubject = () => getBarcode(stateStore.getState());

  private ofBarcode = latest(this.getSubject);
  private updatesOf = '';

  componentDidFocus() {
    // The first load is on its way when the screen opens.
    if (!this.state.loading) this.refresh();
  }

  fetchData = async () => {
    const barcode = this.getSubject();
    const id = textParam(this.props.id) ?? '';
    const updates = this.loadUpdateItems(barcode, id);
    const { data } = await getReportGuideCategories(barcode, id, textParam(this.props.moduleId));
    // They stand above the list, which must not move under a finger.
    await briefly(updates);
    if (isEmptyData(data)) throw { errorCode: resultCodes.SOURCE_ERROR };
    return data as ReportCategory;
  };

  private loadUpdateItems = (barcode: string, id: string) => {
    // What is new for one person is not to be seen by the next.
    if (this.updatesOf !== barcode) this.setState({ updateItems: [] });
    this.updatesOf = barcode;
    return this.ofBarcode(async () => getUpdateItems(barcode, id)).then((reply) => {
      if (reply) this.setState({ updateItems: reply.data?.list ?? [] });
    }, ignoreFailure);
  };

  private dropUpdateItems = (itemIds: string[]) =>
    this.setState(({ updateItems }) => ({
      updateItems: updateItems.filter(({ itemId }) => !itemIds.includes(itemId)),
    }));

  private openDetail = (item: Omit<CategoryReportItem, 'itemStatus'>) => {
    if (this.content?.extras?.reportMainLineGuideFirstView) {
      const barcode = this.getSubject();
      if (ownsPerson({ barcode })) {
        postHandleLog({ type: 'report-main-line-guide', identify: barcode }).catch(ignoreFailure);
      }
      this.changeContent(({ extras, ...category }) => ({
        ...category,
        extras: { ...extras, reportMainLineGuideFirstView: false },
      }));
    }
    openItemDetail(item);
  };

  private upgradeFor = (
    { itemId, itemName = '' }: CategoryReportItem,
    action: string,
    extra?: Record<string, unknown>,
  ) => {
    const source = `健康-${this.content?.name}-${itemName}-${action}`;
    upgradeTrack(source, itemId, itemName, extra);
    gotoProductUpgrade(this.getSubject(), 'REPORT_LIST');
  };

  private pressItem = (item: CategoryReportItem) => {
    const { itemId, itemStatus } = item;
    if (itemStatus === productStatus.lock) {
      const hasOpened = openLockDetail(item, this.content?.name ?? '', this.getSubject());
      if (!hasOpened) this.upgradeFor(item, '点击解锁');
    } else if (itemStatus === productStatus.upgrade) {
      this.upgradeFor(item, '点击升级', { beforeUpdate: true });
    } else {
      this.openDetail(item);
    }
    this.dropUpdateItems([itemId]);
  };

  private pressUpdateItem = ({ itemId, module, resultInfo }: UpdateItem) =>
    this.openDetail({ itemId, module, resultInfo });

  private pressOverview = () => {
    const { name, overview } = this.content ?? {};
    upgradeTrack(`健康-${name}-必读清单-点击解锁`, '', '');
    if (overview?.deepLink?.uri) dlParse(overview.deepLink.uri);
    else gotoProductUpgrade(this.getSubject(), 'REPORT_OVERVIEW');
  };

  renderContent = (category: ReportCategory) => {
    const barcode = this.getSubject();
    const { updateItems } = this.state;
    return (
      <View style={styles.page}>
        <KLNavigationBar
          left="back"
          middle={category.name}
          right="placeholder"
          bottom={search}
          isBlur={false}
        />
        <ReportList
          categoryData={category}
          headerComponent={
            <>
              <Overview overview={category.overview} handlePress={this.pressOverview} />
              <UpdateNotices
                barcode={barcode}
                items={updateItems}
                onPress={this.pressUpdateItem}
                onDrop={this.dropUpdateItems}
              />
            </>
          }
          headerHeight={
            searchHeight + overviewHeight(category.overview) + (updateItems.length && noticesHeight)
          }
          onPress={this.pressItem}
          onRefresh={this.refresh}
        />
      </View>
    );
  };
}

const search = {
  type: 'searchBar',
  params: { searchModule: 'report', inputText: '搜索项目' },
} as const;

/** The bar's second row, with the search. */
const searchHeight = 50;
/** With a single one. */
const noticesHeight = 120;

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: secondaryHeaderHeight + searchHeight },
});
