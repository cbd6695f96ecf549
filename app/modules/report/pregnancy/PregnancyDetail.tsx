import type { ReactNode } from 'react';
import { useRef, useState } from 'react';
import { type ImageRequireSource, type ScrollView, StyleSheet, Text, View } from 'react-native';
import { ORANGEY_YELLOW, PAGE_GROUND, PURE_WHITE, spacing, textStyles } from '@/components/tokens';
import { useAppSelector } from '@/core/state/store';
import { DetailFullHeaderBase } from '../detail/DetailFullHeaderBase';
import { ParallaxView } from '../detail/ParallaxView';
import { ScienceTab } from '../detail/ScienceTab';
import { Tabs } from '../detail/Tabs';
import { fetchPregnancyNutritionDetail } from '../state/reportDetails';
import { ExamineResult } from './ExamineResult';
import { PREGNANCY_COLOR, type PregnancyNutrient } from './types';

const pictures: Record<string, ImageRequireSource | undefined> = {
  '5902c0fd0cf2b3003253da18': require('../assets/img-folate.webp'),
  '5902c62e0cf2b3003253da4c': require('../assets/img-DHA.webp'),
  '5902e3c60cf2b3003253daa8': require('../assets/img-calcium.webp'),
};

const tabs = [{ text: '检测结果' }, { text: '科学细节' }];

const Title = ({ chineseName, name, description }: PregnancyNutrient) => (
  <View style={styles.title}>
    <Text accessibilityRole="header" style={styles.chineseName}>
      {chineseName}
    </Text>
    {!!name && <Text style={styles.name}>{name}</Text>}
    {!!description && <Text style={styles.description}>{description}</Text>}
  </View>
);

const Content = ({ data, footer }: { data: PregnancyNutrient; footer: ReactNode }) => {
  const [currentTabIndex, setCurrentTabIndex] = useState(0);
  const page = useRef<ScrollView>(null);

  const changeSelectTab = (index: number) => {
    setCurrentTabIndex(index);
    // Once the other tab is there.
    setTimeout(() => page.current?.scrollTo({ y: 0 }));
  };

  return (
    <ParallaxView
      ref={page}
      windowHeight={276}
      backgroundSource={pictures[data.id]}
      backgroundColor={PREGNANCY_COLOR}
      header={<Title {...data} />}
      stickyHeaderIndices={[1]}
    >
      <Tabs
        list={tabs}
        currentTabIndex={currentTabIndex}
        colorSelected={ORANGEY_YELLOW}
        changeSelectedTab={changeSelectTab}
      />
      <View style={styles.sections}>
        {currentTabIndex === 0 ? (
          <ExamineResult data={data} footer={footer} />
        ) : (
          <>
            <ScienceTab data={data} fromComponent="nutritionDetail" />
            {footer}
          </>
        )}
      </View>
    </ParallaxView>
  );
};

/** One nutrient of the pregnancy. */
export const PregnancyDetail = ({ entryId }: { entryId: string }) => (
  <DetailFullHeaderBase
    entryId={entryId}
    fetchData={fetchPregnancyNutritionDetail}
    headerBackground={PREGNANCY_COLOR}
    listData={useAppSelector(({ report }) => report.pregnancyGeneral.data?.items)}
    renderContent={(data: PregnancyNutrient, footer) => <Content data={data} footer={footer} />}
  />
);

const styles = StyleSheet.create({
  title: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.xl,
    paddingVertical: spacing.md,
  },
  chineseName: { ...textStyles.pageTitle, color: PURE_WHITE },
  name: { ...textStyles.view_enHeader, lineHeight: 24 },
  description: {
    ...textStyles.secondary,
    marginTop: spacing.xs,
    color: PURE_WHITE,
    textAlign: 'center',
  },
  sections: { gap: spacing.md, paddingVertical: spacing.md, backgroundColor: PAGE_GROUND },
});
