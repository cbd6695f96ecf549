import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { ACTION_BLUE, BROWNISH_GREY, fonts, LINE, PURE_WHITE, spacing } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import { updateUrlParams } from '@/core/utils';
import { navigator } from '@/navigation/navigator';
import { tracker, trackTopics } from '@/navigation/tracker';
import type { Letter } from '../api/letters';

interface Props {
  sysContent: Letter['sysContent'];
  toUserId: string;
}

const pageTitle = '基因私信聊天系统消息';

/** What the service itself says between the letters. */
export const ChatMultiMessageItem = ({ sysContent = {}, toUserId }: Props) => {
  const { icon, title, desc, btn, deepLinkTargetUrl } = sysContent;
  const open = () => {
    navigator.push('buy/banner-webview', {
      webUri: updateUrlParams(deepLinkTargetUrl, { toUserId }),
    });
    tracker(trackTopics.CLICK_BUTTON, {
      page_title: pageTitle,
      purpose: { purpose: '基因检测产品赠送', text: btn, pageTitle },
    });
  };
  return (
    <View style={styles.card}>
      {!!icon && <Image accessible={false} source={{ uri: icon }} style={styles.icon} />}
      <Text style={styles.title}>{title}</Text>
      {!!desc && <Text style={styles.description}>{desc}</Text>}
      {!!btn && (
        <Pressable accessibilityRole="button" onPress={open} style={styles.button}>
          <Text style={styles.buttonText}>{btn}</Text>
        </Pressable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    alignItems: 'center',
    gap: spacing.sm,
    width: screenMetrics.window.width - 96,
    marginVertical: 6,
    paddingTop: spacing.lg,
    paddingHorizontal: spacing.lg,
    paddingBottom: spacing.md,
    borderRadius: 18,
    backgroundColor: PURE_WHITE,
  },
  icon: { width: 28, height: 28 },
  title: { ...fonts.regular, fontSize: 15, color: BROWNISH_GREY, textAlign: 'center' },
  description: {
    ...fonts.regular,
    alignSelf: 'stretch',
    fontSize: 15,
    lineHeight: 27,
    color: BROWNISH_GREY,
  },
  button: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    marginBottom: -spacing.md,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: LINE,
  },
  buttonText: { ...fonts.regular, fontSize: 16, color: ACTION_BLUE },
});
