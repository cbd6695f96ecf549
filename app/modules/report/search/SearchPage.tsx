import { StyleSheet, View } from 'react-native';
import type { SearchItem } from '@/components/itemSearch/matches';
import {
  loadRecentSearches,
  type RecentModule,
  rememberSearch,
} from '@/components/itemSearch/recentSearches';
import { SearchHistory } from '@/components/itemSearch/SearchHistory';
import { SearchResult } from '@/components/itemSearch/SearchResult';
import { PURE_WHITE } from '@/components/tokens';
import { getBarcode, getDetectionSelector } from '@/core/state/selectors';
import { stateStore, useAppSelector } from '@/core/state/store';
import { BaseScreen } from '@/navigation/BaseScreen';
import { navigator } from '@/navigation/navigator';
import { alertComingSoon } from '../lists/ListBase';
import { showUpdateTips } from '../reportActions';
import { SearchBar } from './SearchBar';
import { getSearchTarget } from './searchTargets';

interface CheckItem extends SearchItem {
  /** The category's name, by which the item's page is found. */
  category: string;
}

const open = ({ id, name, category, toBeOnline }: CheckItem) => {
  if (toBeOnline) {
    alertComingSoon();
    return;
  }
  const detection = getDetectionSelector(getBarcode(stateStore.getState()));
  const target = getSearchTarget(category, !!detection?.product?.isOnlineProduct);
  if (!target) {
    showUpdateTips();
    return;
  }
  const { module } = target;
  navigator.push(target.id, { entryId: id, chineseName: name, ...(module && { module }) });
};

interface MatchesProps {
  text: string;
  onPress: (item: CheckItem) => void;
}

const Matches = ({ text, onPress }: MatchesProps) => (
  <SearchResult<CheckItem>
    detectionSearchText={text}
    allCheckItem={useAppSelector(({ report }) => report.home.allCheckItem)}
    gotoSearchedResult={onPress}
  />
);

/** Finds an item of the current report by its name. */
export class SearchPage extends BaseScreen<
  { module?: string },
  { recent: CheckItem[] },
  { detectionSearchText: string }
> {
  static hasOwnHeader = true;

  state = { detectionSearchText: '' };

  // Any other name comes from a link.
  private module: RecentModule = 'Report';

  fetchData = async () => ({ recent: await loadRecentSearches<CheckItem>(this.module) });

  changeText = (detectionSearchText: string) => this.setState({ detectionSearchText });
  resetText = () => this.setState({ detectionSearchText: '' });

  renderContent({ recent }: { recent: CheckItem[] }) {
    const { detectionSearchText } = this.state;
    const gotoSearchedResult = (item: CheckItem) => {
      this.changeContent(() => ({ recent: rememberSearch(this.module, recent, item) }));
      open(item);
    };
    return (
      <View style={styles.page}>
        <SearchBar changeText={this.changeText} resetText={this.resetText} />
        {detectionSearchText === '' ? (
          <SearchHistory module={this.module} gotoSearchedResult={gotoSearchedResult} />
        ) : (
          <Matches text={detectionSearchText} onPress={gotoSearchedResult} />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: PURE_WHITE } });
