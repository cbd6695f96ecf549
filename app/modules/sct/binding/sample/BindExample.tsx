import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { FormPage } from '@/components/forms/FormPage';
import { PAGE_GROUND, PURE_WHITE, radii, textStyles } from '@/components/tokens';
import { fetchSingleDescription } from '@/core/api/content';
import { stateStore } from '@/core/state/store';
import { safeJsonParse } from '@/core/utils';
import { BaseScreen } from '@/navigation/BaseScreen';
import { navigator } from '@/navigation/navigator';
import { handleBindPersonNext } from '../handleBindPersonNext';
import { findStep } from '../steps';

interface Params {
  /** Shown from the progress page: there is no next step. */
  isSctProgress?: boolean;
  configKey?: string;
}

interface Example {
  img?: string;
  video?: string;
}

/** How the sample is collected. */
export class BindExample extends BaseScreen<Params, Example> {
  static hasOwnHeader = true;

  async fetchData() {
    const { configs } = stateStore.getState().user.checkProgressInfo;
    const key = this.props.configKey ?? findStep(configs, 'example')?.configKey ?? '';
    const { data } = await fetchSingleDescription<string>(key);
    return safeJsonParse<Example>(data?.content, {}) ?? {};
  }

  renderContent({ img, video }: Example) {
    const { isSctProgress } = this.props;
    return (
      <FormPage
        title="采集操作视频"
        main={
          isSctProgress
            ? undefined
            : { onPress: () => handleBindPersonNext({ currentField: 'example' }) }
        }
      >
        {img || video ? (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="播放采集操作视频"
            disabled={!video}
            onPress={() => navigator.push('components/video-player', { videoUri: video })}
            style={styles.cover}
          >
            {!!img && <Image source={{ uri: img }} resizeMode="cover" style={styles.picture} />}
            {!!video && (
              <View style={styles.play}>
                <View style={styles.triangle} />
              </View>
            )}
          </Pressable>
        ) : (
          <Text style={textStyles.body}>视频暂时无法播放，请按采集器内的说明书采集样本。</Text>
        )}
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({
  cover: {
    height: 240,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radii.card,
    backgroundColor: PAGE_GROUND,
  },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  play: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: 'rgba(40, 40, 42, 0.6)',
  },
  triangle: {
    marginLeft: 6,
    borderTopWidth: 12,
    borderBottomWidth: 12,
    borderLeftWidth: 20,
    borderColor: 'transparent',
    borderLeftColor: PURE_WHITE,
  },
});
