import { createRef } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { HeaderView } from '@/components/headers/HeaderView';
import { ReturnBtn } from '@/components/headers/ReturnBtn';
import { fonts, ORANGISH, PURE_WHITE, spacing, textStyles, tint } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { resultCodes } from '@/core/resultCodes';
import { textParam } from '@/core/routeParams';
import { screenMetrics } from '@/core/screenMetrics';
import { getBarcode } from '@/core/state/selectors';
import { stateStore } from '@/core/state/store';
import { BaseScreen } from '@/navigation/BaseScreen';
import { navigator } from '@/navigation/navigator';
import { fetchRareGene } from '../api/items';
import { Medal } from '../lists/Medal';
import { isEmptyData } from '../state/isEmptyData';
import { ShareBtn } from './ShareBtn';
import { ShareModal } from './ShareModal';

interface RareGeneRecord {
  result: string;
  imageUrl?: string;
  /** 0 to 3. */
  star?: number;
  /** Percent of the users who have the gene. */
  retio?: number;
  description?: string;
}

const Rarity = ({ star }: { star: number }) => (
  <>
    <Text style={styles.text}>稀有指数</Text>
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`稀有指数 ${star}，最高为 3`}
      style={styles.medals}
    >
      {[1, 2, 3].map((place) => (
        <Medal key={place} size={36} isWon={place <= star} />
      ))}
    </View>
  </>
);

const Content = ({ data }: { data: RareGeneRecord }) => (
  <>
    <View style={styles.headline}>
      <View style={styles.bar} />
      <Text accessibilityRole="header" style={styles.result}>
        {data.result}
      </Text>
      <View style={styles.bar} />
    </View>
    {!!data.imageUrl && (
      <Image source={{ uri: data.imageUrl }} resizeMode="contain" style={styles.picture} />
    )}
    {data.star !== undefined && <Rarity star={data.star} />}
    {data.retio !== undefined && (
      <Text style={styles.share}>
        仅<Text style={styles.ratio}>{data.retio}</Text>%的人拥有此基因
      </Text>
    )}
    {!!data.description && <Text style={styles.description}>{data.description}</Text>}
  </>
);

interface State {
  /** Path of the picture to share. */
  screenShotUri: string;
  isShowShare: boolean;
}

/** Tells of a result that few people have, in a picture to share. */
export class RareGene extends BaseScreen<
  { entryId?: unknown; type?: unknown },
  RareGeneRecord,
  State
> {
  static hasOwnHeader = true;

  state: State = { screenShotUri: '', isShowShare: false };
  private page = createRef<View>();

  getSubject = () => getBarcode(stateStore.getState());

  fetchData = async () => {
    const type = textParam(this.props.type);
    const entryId = textParam(this.props.entryId);
    const reply = type && entryId ? await fetchRareGene(type, entryId) : undefined;
    if (!reply || isEmptyData(reply.data)) throw { errorCode: resultCodes.SOURCE_ERROR };
    return reply.data;
  };

  private openPanel = (screenShotUri: string) =>
    this.setState({ screenShotUri, isShowShare: true });

  renderContent(data: RareGeneRecord) {
    const { screenShotUri, isShowShare } = this.state;
    return (
      <View style={styles.screen}>
        <HeaderView
          color={ORANGISH}
          leftComponent={<ReturnBtn onPress={() => navigator.pop()} />}
          rightComponent={
            <ShareBtn
              nodeRef={this.page}
              qrcodeType={appConstants.qrcodeType.RARE_GEEN}
              pressCb={this.openPanel}
            />
          }
        />
        <ScrollView>
          <View ref={this.page} collapsable={false} style={styles.content}>
            <Content data={data} />
          </View>
        </ScrollView>
        <ShareModal
          isVisible={isShowShare}
          screenShotUri={screenShotUri}
          onPressCancel={() => this.setState({ isShowShare: false })}
        />
      </View>
    );
  }
}

const { width } = screenMetrics.window;
const white = { ...fonts.regular, fontSize: 16, lineHeight: 24, color: PURE_WHITE } as const;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ORANGISH },
  content: {
    alignItems: 'center',
    gap: spacing.lg,
    paddingTop: spacing.lg,
    paddingBottom: spacing.xl + appConstants.touchBarHeight,
    backgroundColor: ORANGISH,
  },
  headline: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.md,
    paddingHorizontal: spacing.lg,
  },
  bar: { width: 24, height: 2, borderRadius: 1, backgroundColor: PURE_WHITE },
  result: { ...textStyles.pageTitle, flexShrink: 1, color: PURE_WHITE },
  picture: { width, height: width * 0.667 },
  text: white,
  medals: { flexDirection: 'row', gap: spacing.md },
  // On phones a line is as high as its first letters ask for, which would cut off the number.
  share: { ...white, lineHeight: 44 },
  ratio: { ...fonts.semibold, fontSize: 36 },
  description: { ...white, paddingHorizontal: spacing.xl, color: tint(ORANGISH, 0.08) },
});
