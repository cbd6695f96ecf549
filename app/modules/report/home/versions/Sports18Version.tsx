import { StyleSheet, View } from 'react-native';
import { PURE_WHITE, WHITE } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import {
  gotoHealthRisksDetail,
  HealthRisksListVersionOverView,
} from '../overview/HealthRisksListVersionOverView';
import { CategoryTitle } from '../overview/Wrapper';
import { Child36AndSport18Dad, type OverviewHome } from './Child36AndSport18Dad';

/** The home of the large sport test, which looks at a few hereditary risks as well. */
export const Sports18Version = ({ data }: { data: OverviewHome }) => (
  <>
    <Child36AndSport18Dad
      name="18项运动基因检测"
      englishName="18 SPORTS GENETIC TESTING"
      data={data}
    />
    {!!data.disease?.length && (
      <View style={styles.risks}>
        <View style={styles.header}>
          <CategoryTitle title="遗传风险" icon="disease" />
        </View>
        <HealthRisksListVersionOverView data={data.disease} gotoDetail={gotoHealthRisksDetail} />
      </View>
    )}
  </>
);

const line = { borderTopColor: WHITE, borderTopWidth: screenMetrics.onePt };

const styles = StyleSheet.create({
  risks: { ...line, paddingBottom: 46, backgroundColor: PURE_WHITE },
  header: {
    height: 44,
    justifyContent: 'center',
    paddingHorizontal: 15,
    borderBottomWidth: screenMetrics.onePt,
    borderBottomColor: WHITE,
  },
});
