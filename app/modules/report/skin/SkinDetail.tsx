import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { BarOverPicture } from '@/components/navigationBar/BarOverPicture';
import { FONT_BLACK, fonts, LINE, PURE_WHITE, spacing, textStyles } from '@/components/tokens';
import { useScrolled } from '@/components/useScrolled';
import { appConstants } from '@/core/constants';
import { resultCodes } from '@/core/resultCodes';
import { textParam } from '@/core/routeParams';
import { screenMetrics } from '@/core/screenMetrics';
import { getBarcode } from '@/core/state/selectors';
import { stateStore } from '@/core/state/store';
import { BaseScreen } from '@/navigation/BaseScreen';
import { getSkinScene } from '../api/skin';
import { isEmptyData } from '../state/isEmptyData';
import { GeneKnowledgeList } from './GeneKnowledgeList';
import type { SkinIngredient } from './types';

interface Params {
  /** The class that recommends the ingredient. */
  entryId?: unknown;
  ingredientId?: unknown;
}

const Fact = ({ name, text }: { name: string; text?: string }) =>
  text ? (
    <Text style={textStyles.secondary}>
      <Text style={styles.factName}>{name}</Text>
      {text}
    </Text>
  ) : null;

const Content = ({ icon, title, description, alias, features, genes }: SkinIngredient) => {
  const { isScrolled, onScroll } = useScrolled(10);
  return (
    <View style={styles.page}>
      <BarOverPicture
        isScrolled={isScrolled}
        left="back"
        middle={title}
        right="placeholder"
        blurType="light"
      />
      <ScrollView bounces={false} onScroll={onScroll} contentContainerStyle={styles.content}>
        <View style={styles.heading}>
          <Image accessible={false} source={{ uri: icon }} style={styles.icon} />
          <Text accessibilityRole="header" style={[textStyles.headline, styles.title]}>
            {title}
          </Text>
        </View>
        <Text style={textStyles.body}>{description}</Text>
        <Fact name="别名：" text={alias} />
        <Fact name="功能：" text={features} />
        {!!genes?.length && (
          <View style={styles.genes}>
            <Text accessibilityRole="header" style={textStyles.headline}>
              相关基因
            </Text>
            <GeneKnowledgeList list={genes} />
          </View>
        )}
      </ScrollView>
    </View>
  );
};

/** An ingredient for the skin, and the genes for which it is recommended. */
export class SkinDetail extends BaseScreen<Params, SkinIngredient> {
  static hasOwnHeader = true;
  static refreshesOnReturn = true;

  getSubject = () => getBarcode(stateStore.getState());

  fetchData = async () => {
    const { entryId, ingredientId } = this.props;
    const { data } = await getSkinScene(
      textParam(ingredientId) ?? '',
      this.getSubject(),
      'skin_ingredient',
      textParam(entryId),
    );
    if (isEmptyData(data)) throw { errorCode: resultCodes.SOURCE_ERROR };
    return data;
  };

  renderContent = (ingredient: SkinIngredient) => <Content {...ingredient} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PURE_WHITE },
  content: {
    gap: spacing.md,
    paddingTop: appConstants.secondaryHeaderHeight + spacing.lg,
    paddingHorizontal: 20,
    paddingBottom: spacing.xl + appConstants.touchBarHeight,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  icon: { width: 32, height: 32, borderRadius: 16 },
  title: { flex: 1 },
  factName: { ...fonts.medium, color: FONT_BLACK },
  genes: {
    gap: spacing.lg,
    marginTop: spacing.md,
    paddingTop: spacing.xl,
    borderTopWidth: screenMetrics.onePt,
    borderTopColor: LINE,
  },
});
