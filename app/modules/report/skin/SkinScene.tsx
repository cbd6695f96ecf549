import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import { LINE, PAGE_GROUND, PURE_WHITE, radii, spacing, textStyles } from '@/components/tokens';
import { useScrolled } from '@/components/useScrolled';
import { appConstants } from '@/core/constants';
import { resultCodes } from '@/core/resultCodes';
import { textParam } from '@/core/routeParams';
import { screenMetrics } from '@/core/screenMetrics';
import { getBarcode, getCurrentSctPersonSelector } from '@/core/state/selectors';
import { stateStore, useAppSelector } from '@/core/state/store';
import { BaseScreen } from '@/navigation/BaseScreen';
import { navigator } from '@/navigation/navigator';
import { alertRetested } from '../alertMissing';
import { RichText } from '../detail/widgets/RichText';
import { ItemEntryCardList } from '../lists/v2/ItemEntryCardList';
import { fetchSceneData } from '../reportActions';
import { isEmptyData } from '../state/isEmptyData';
import { changeSkinSceneUpdateState, fetchSkinScene } from '../state/skin';
import { ShadowCell } from './ShadowCell';
import type { SkinResult, SkinSceneReport } from './types';

interface Params {
  /** The class. */
  entryId?: unknown;
}

interface ContentProps {
  barcode: string;
  sceneId: string;
}

const Problem = ({ other, description, icon }: SkinSceneReport['skinProblemModule'] & object) =>
  other ? null : (
    <>
      {!!description && <RichText text={description} />}
      {!!icon && <Image accessible={false} source={{ uri: icon }} style={styles.picture} />}
    </>
  );

const Content = ({ barcode, sceneId }: ContentProps) => {
  const { isScrolled, onScroll } = useScrolled(62);
  const { basic } = useAppSelector(getCurrentSctPersonSelector);
  const scene: SkinSceneReport = useAppSelector(({ report }) =>
    fetchSceneData(report.skinSceneData, barcode, sceneId),
  );
  const { chineseName, resultModule, skinProblemModule, ingredientModule } = scene;
  const ingredients = ingredientModule?.textLists ?? [];

  const openResult = ({ id, other }: SkinResult) => {
    stateStore.dispatch(changeSkinSceneUpdateState(sceneId, id));
    if (other) alertRetested();
    else navigator.push('v2/report/trait/detail', { entryId: id, module: 'trait' });
  };

  return (
    <View style={styles.page}>
      <KLNavigationBar
        left="back"
        middle={{ type: 'avatarText', params: { avatarUrl: basic?.avatar, name: basic?.name } }}
        right={{
          type: 'menu',
          params: { shareChannels: [appConstants.bottomPopupChannel.SWITCH_BARCODE] },
        }}
        isBlur={isScrolled}
        hasBottomBorder={isScrolled}
      />
      <ScrollView
        onScroll={onScroll}
        scrollEventThrottle={100}
        contentContainerStyle={styles.content}
      >
        {!!chineseName && (
          <Text accessibilityRole="header" style={textStyles.pageTitle}>
            {chineseName}
          </Text>
        )}
        {!isEmptyData(resultModule) && (
          <>
            <ItemEntryCardList
              list={resultModule?.textLists ?? []}
              onPress={openResult}
              resultOf={({ detail }) => detail}
              isGrey={({ other }) => typeof other === 'number'}
            />
            {skinProblemModule && <Problem {...skinProblemModule} />}
          </>
        )}
        {!isEmptyData(ingredientModule) && (
          <View style={styles.ingredients}>
            <Text accessibilityRole="header" style={textStyles.headline}>
              {ingredientModule?.moduleTitle}
            </Text>
            {!!ingredientModule?.description && (
              <Text style={textStyles.secondary}>{ingredientModule.description}</Text>
            )}
            <View>
              {ingredients.map((item, index) => (
                <ShadowCell
                  key={item.id}
                  item={item}
                  isBorder={index < ingredients.length - 1}
                  onPress={() =>
                    navigator.push('v2/report/skin/detail', {
                      entryId: sceneId,
                      ingredientId: item.id,
                      barcode,
                    })
                  }
                />
              ))}
            </View>
          </View>
        )}
      </ScrollView>
    </View>
  );
};

/** One class: the results behind it, what they mean for the skin, and the ingredients that help. */
export class SkinScene extends BaseScreen<Params, SkinSceneReport> {
  static hasOwnHeader = true;
  static refreshesOnReturn = true;

  private sceneId = textParam(this.props.entryId) ?? '';

  getSubject = () => getBarcode(stateStore.getState());

  fetchData = async () => {
    const scene = await stateStore.dispatch(fetchSkinScene(this.sceneId));
    if (isEmptyData(scene)) throw { errorCode: resultCodes.SOURCE_ERROR };
    return scene;
  };

  renderContent = () => <Content barcode={this.getSubject()} sceneId={this.sceneId} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PURE_WHITE },
  content: {
    gap: spacing.xl,
    paddingTop: appConstants.secondaryHeaderHeight + spacing.lg,
    paddingHorizontal: 20,
    paddingBottom: spacing.xl + appConstants.touchBarHeight,
  },
  picture: {
    width: '100%',
    aspectRatio: 335 / 260,
    borderRadius: radii.card,
    backgroundColor: PAGE_GROUND,
  },
  ingredients: {
    gap: spacing.sm,
    paddingTop: spacing.xl,
    borderTopWidth: screenMetrics.onePt,
    borderTopColor: LINE,
  },
});
