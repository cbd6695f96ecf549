import {
  Image,
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { appConstants } from '@/core/constants';
import { getWebUrl } from '@/core/environment';
import { screenMetrics } from '@/core/screenMetrics';
import { navigator } from '@/navigation/navigator';
import { tracker, trackTopics } from '@/navigation/tracker';

export interface ActivityEntry {
  showEntrance?: boolean;
  shareImage?: string;
  /** A path of the web host. */
  deepLinkUrl?: string;
  activityId?: string;
}

interface Props {
  entryData: ActivityEntry;
  /** A value of `appConstants.userShareScene`. */
  scene: string;
  productId?: string;
  boxStyle?: StyleProp<ViewStyle>;
  shareImageStyle?: StyleProp<ImageStyle>;
}

const { feedHome, mine } = appConstants.userShareScene;
const sceneNames: Record<string, string | undefined> = {
  [feedHome]: '裂变-首页',
  [mine]: '裂变-我的',
};

/** The banner of the campaign in which users invite others. */
export const ActivityEntrance = ({
  entryData,
  scene,
  productId,
  boxStyle,
  shareImageStyle,
}: Props) => {
  const { showEntrance, shareImage, deepLinkUrl = '', activityId } = entryData;
  if (showEntrance !== true) return null;

  const open = () => {
    const entranceSource = sceneNames[scene];
    if (deepLinkUrl.includes('webview/fission') && entranceSource) {
      tracker(trackTopics.CLICK_BUTTON, { params: { productId, activityId, entranceSource } });
    }
    navigator.push('buy/banner-webview', {
      webUri: deepLinkUrl
        ? getWebUrl() + deepLinkUrl
        : `/webview/fission?activity_id=${activityId}`,
    });
  };

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="邀请活动"
      onPress={open}
      style={({ pressed }) => [styles.box, pressed && styles.pressed, boxStyle]}
    >
      <Image
        accessible={false}
        source={{ uri: shareImage }}
        resizeMode="cover"
        style={[styles.picture, shareImageStyle]}
      />
    </Pressable>
  );
};

const width = screenMetrics.window.width - 40;

const styles = StyleSheet.create({
  box: { marginTop: 22, marginHorizontal: 20, marginBottom: 24 },
  pressed: { opacity: 0.7 },
  picture: { width, height: Math.floor((58 * width) / 335), borderRadius: 6 },
});
