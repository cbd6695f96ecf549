import { Pressable, StyleSheet, View } from 'react-native';
import { MultiColorIcon } from '@/components/MultiColorIcon';
import { PURE_WHITE } from '@/components/tokens';
import { appConstants } from '@/core/constants';

const { WEIXIN_FRIEND, WEIXIN_TIMELINE } = appConstants.bottomPopupChannel;

const buttons = [
  { channel: WEIXIN_FRIEND, icon: 'ic_62_wechat', label: '微信' },
  { channel: WEIXIN_TIMELINE, icon: 'ic_62_moments', label: '朋友圈' },
] as const;

interface Props {
  /** Values of `bottomPopupChannel`. Only the chat platform's two have a button. */
  channels?: string[];
  onPress?: (channel: string) => void;
}

/** The foot of a notice that invites to share. */
export const ShareBar = ({ channels = [], onPress }: Props) => (
  <View style={styles.bar}>
    {buttons
      .filter(({ channel }) => channels.includes(channel))
      .map(({ channel, icon, label }) => (
        <Pressable
          key={channel}
          accessibilityRole="button"
          accessibilityLabel={label}
          onPress={() => onPress?.(channel)}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <MultiColorIcon name={icon} size={36} />
        </Pressable>
      ))}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: PURE_WHITE },
  button: { flex: 1, alignItems: 'center', paddingVertical: 12 },
  pressed: { opacity: 0.6 },
});
