import { getSctPrivacySwitchStatus } from '@/core/api/shares';
import { resultCodes } from '@/core/resultCodes';
import { textParam } from '@/core/routeParams';
import { getPersonInfoSelector } from '@/core/state/selectors';
import { BaseScreen } from '@/navigation/BaseScreen';
import { navigator } from '@/navigation/navigator';
import { ClansmenPage } from './ClansmenPage';

interface Params {
  barcode?: string;
  from?: string;
}

/** From these places people come to see how near their clansmen are. */
const nearestFirst = ['ancestorHome', 'geneOriginGuide', 'familyHistory'];

/** The clansmen of a man, once he takes part in the search for them. */
export class GeneOriginList extends BaseScreen<Params, object> {
  static hasOwnHeader = true;
  static errorHandleOptions = { currentPage: 'gene-origin' };

  private getBarcode = () => textParam(this.props.barcode) ?? '';
  private getPerson = () => getPersonInfoSelector({ barcode: this.getBarcode() });

  getNavBarConfig = () => ({ left: 'back', middle: '基因寻宗', right: 'placeholder' }) as const;

  fetchData = async () => {
    const { id = '', basic } = this.getPerson();
    if (!basic?.sex) throw { errorCode: resultCodes.ANCESTRY_SEX_LIMIT };
    // Without an answer the list itself tells what is wrong.
    const reply = await getSctPrivacySwitchStatus(id, ['CLAN_RELATION']).catch(() => undefined);
    if (reply?.data?.statuses?.CLAN_RELATION !== false) return {};
    const { navigation } = this.props;
    if (navigation.isFocused()) {
      navigator.replace('ancestor/gene-origin/guide', { barcode: this.getBarcode() });
    }
    return new Promise<never>(() => {});
  };

  renderContent = () => {
    const isNearestFirst = nearestFirst.includes(textParam(this.props.from) ?? '');
    return (
      <ClansmenPage
        barcode={this.getBarcode()}
        person={this.getPerson()}
        startSort={isNearestFirst ? 'COMMON_ANCESTOR_YEAR_ASC' : 'DISCOVERY_TIME_ASC'}
      />
    );
  };
}
