import { createRef } from 'react';
import { Pressable, type ScrollView, StyleSheet, Text, View } from 'react-native';
import { CloseButton } from '@/components/CloseButton';
import { PageLoading } from '@/components/errors/PageLoading';
import { IconFont } from '@/components/IconFont';
import { MultiColorIcon } from '@/components/MultiColorIcon';
import { contentOf, screenShot } from '@/components/share/capture';
import { downloadAndSaveImage } from '@/components/share/downloadAndSaveImage';
import { shareToWeixin } from '@/components/share/shareToWeixin';
import { showActionSheet } from '@/components/showActionSheet';
import { fonts, PURE_WHITE, radii } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { toastService } from '@/core/overlays/toastService';
import { sleep } from '@/core/utils';
import { BaseScreen, type ContentState } from '@/navigation/BaseScreen';
import { tracker, trackTopics } from '@/navigation/tracker';
import { achievementTemplates, type ButtonStyle } from './achievementTemplates';
import type { ShareLog, TemplateHandle } from './types';

interface State {
  /** The template shows its poster footer. */
  startScreenShot: boolean;
  /** The template has something to show. */
  isReady: boolean;
}

const options = ['取消', '分享到微信', '保存图片'];

const showOutcome = (type: 'success' | 'error', message: string) =>
  toastService.show({ type, message });

const share = (imgUri: string, log: ShareLog) =>
  shareToWeixin({
    imgUri,
    shareSuccessCb: () => {
      showOutcome('success', '分享成功');
      tracker(trackTopics.SHARE_SUCCESS, { ...log });
    },
    shareFailCb: () => showOutcome('error', '分享失败'),
  });

const save = (imgUri: string, log: ShareLog) =>
  downloadAndSaveImage(imgUri).then(
    () => {
      showOutcome('success', '保存成功');
      tracker(trackTopics.SHARE_SUCCESS, { ...log });
    },
    () => showOutcome('error', '保存失败'),
  );

/** One commemorative card, to look at and to share as a poster. */
export class AchievementDetail extends BaseScreen<{ id?: string }, unknown, State> {
  state: State & ContentState<unknown> = { startScreenShot: false, isReady: false };
  private template = createRef<TemplateHandle>();
  private view: ScrollView | null = null;

  componentDidMount() {
    this.props.navigation.setOptions({ gestureEnabled: false });
  }

  private setView = (view: ScrollView | null) => {
    this.view = view;
    this.setState({ isReady: !!view });
  };

  private makePoster = async (option: number) => {
    if (!option || this.state.startScreenShot) return;
    const isShared = option === 1;
    this.setState({ startScreenShot: true });
    const log = { ...this.template.current?.getLogData() };
    if (Object.keys(log.params ?? {}).length) {
      const { WEIXIN_FRIEND, SAVETOALBUM } = appConstants.shareType;
      log.params = { ...log.params, shareType: isShared ? WEIXIN_FRIEND : SAVETOALBUM };
    }
    // The footer has to be drawn first.
    await sleep(500);
    // Nobody waits for it any more.
    if (!this.view) return;
    try {
      const [poster] = await screenShot([contentOf(this.view)]);
      if (isShared) share(poster, log);
      else save(poster, log);
    } catch {
      toastService.show({ type: 'warn', message: '生成图片失败' });
    }
    this.setState({ startScreenShot: false });
  };

  private renderButton({ backgroundColor, color, icon }: ButtonStyle) {
    return (
      <Pressable
        accessibilityRole="button"
        onPress={() => showActionSheet({ options, cancelButtonIndex: 0 }, this.makePoster)}
        style={({ pressed }) => [styles.button, { backgroundColor }, pressed && styles.pressed]}
      >
        {icon.type === 'icon' ? (
          <IconFont name={icon.name} size={24} color={color} />
        ) : (
          <MultiColorIcon name={icon.name} size={24} color={color} />
        )}
        <Text style={[styles.buttonText, { color }]}>生成海报</Text>
      </Pressable>
    );
  }

  render() {
    const { startScreenShot, isReady } = this.state;
    const { id = '', navigation } = this.props;
    // The id comes from a link and may be anything.
    const template = Object.hasOwn(achievementTemplates, id) && achievementTemplates[id];
    return (
      <View style={styles.screen}>
        {template && (
          <template.component
            ref={this.template}
            startScreenShot={startScreenShot}
            onViewRef={this.setView}
          />
        )}
        {template && !isReady && <PageLoading />}
        {template && isReady && this.renderButton(template.buttonStyle)}
        <CloseButton
          color={PURE_WHITE}
          backgroundColor="rgba(6, 8, 40, 0.35)"
          handlePress={() => navigation.pop()}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: PURE_WHITE },
  button: {
    position: 'absolute',
    right: 20,
    bottom: 20 + (appConstants.touchBarHeight || 15),
    left: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 50,
    paddingVertical: 13,
    borderRadius: radii.button,
  },
  pressed: { opacity: 0.8 },
  buttonText: { ...fonts.medium, fontSize: 14 },
});
