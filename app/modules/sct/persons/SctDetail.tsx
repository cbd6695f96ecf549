import { ScrollView, StyleSheet } from 'react-native';
import { spacing } from '@/components/tokens';
import { fetchSctDetail } from '@/core/api/personActions';
import { appConstants } from '@/core/constants';
import { hasRelatives, isShareable, supportsAncestry } from '@/core/products/profiles';
import { resultCodes } from '@/core/resultCodes';
import { getPersonInfoSelector } from '@/core/state/selectors';
import { stateStore, useAppSelector } from '@/core/state/store';
import type { DetectionPerson } from '@/core/types';
import { BaseScreen } from '@/navigation/BaseScreen';
import { navigator } from '@/navigation/navigator';
import { CheckService } from './CheckService';
import { GenePrivacy } from './GenePrivacy';
import { PersonInfo } from './PersonInfo';
import { ShareManager } from './ShareManager';

interface Params {
  personId?: string;
  /** Of one of the person's kits, in place of the person. */
  barcode?: string;
}

/** The person as fetched decides what there is, the stored one how it stands now. */
const Sections = ({ fetched }: { fetched: DetectionPerson }) => {
  const { id: personId, detections, share: fetchedShare } = fetched;
  const person = useAppSelector((state) => getPersonInfoSelector({ personId }, state));
  const { basic = {}, share, defaultBarcode } = person;
  const relativesVisible = detections.some(hasRelatives);
  const ancestryVisible = detections.some(supportsAncestry);
  const isOwn = !fetchedShare?.isShare;

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <PersonInfo
        avatar={basic.avatar}
        name={basic.name}
        handlePress={() => navigator.push('sct/detail/info', { personId })}
      />
      {isOwn && (relativesVisible || ancestryVisible) && (
        <GenePrivacy
          sex={basic.sex}
          barcode={defaultBarcode}
          personId={personId}
          relativesVisible={relativesVisible}
          ancestryVisible={ancestryVisible}
        />
      )}
      {isOwn && detections.some(isShareable) && (
        <ShareManager personId={personId} authUserCount={share?.count} />
      )}
      <CheckService
        detections={person.detections ?? detections}
        handlePress={(currentServiceList) =>
          navigator.push('sct/check/service-detail', {
            currentServiceList,
            isShare: !!share?.isShare,
            userName: basic.name,
          })
        }
      />
    </ScrollView>
  );
};

/** Where the owner of a tested person's results manages them. */
export class SctDetail extends BaseScreen<Params, DetectionPerson> {
  getNavBarConfig = () =>
    ({ left: 'back', middle: '检测人', right: 'placeholder', isBlur: false }) as const;

  fetchData = async () => {
    const { personId, barcode } = this.props;
    const reply = await stateStore.dispatch(fetchSctDetail({ personId, barcode }));
    return reply?.data ?? { errorCode: resultCodes.SOURCE_ERROR };
  };

  renderContent = (person: DetectionPerson) => <Sections fetched={person} />;
}

const styles = StyleSheet.create({
  content: {
    paddingHorizontal: spacing.lg,
    paddingBottom: spacing.xl + appConstants.touchBarHeight,
  },
});
