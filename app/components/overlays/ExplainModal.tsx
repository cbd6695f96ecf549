import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { appConstants } from '@/core/constants';
import { screenMetrics } from '@/core/screenMetrics';
import { IconFont } from '../IconFont';
import { SlidingModal } from '../SlidingModal';
import { FONT_BLACK, fonts, ICON_GREY, PURE_WHITE, radii, textStyles } from '../tokens';

export interface Explanation {
  title: string;
  content: ReactNode;
  /** Otherwise the content gets a fixed height, almost that of the screen. */
  canScroll?: boolean;
  /** Round corners at the top. */
  round?: boolean;
}

interface Props extends Explanation {
  visible: boolean;
  onPressCancel: () => void;
  /** The sheet has slid out. */
  onClosed?: () => void;
}

const HEADER = 48;

/** A white card at the bottom edge that explains something. */
export const ExplainModal = ({
  title,
  content,
  canScroll = true,
  round = false,
  visible,
  onPressCancel,
  onClosed,
}: Props) => {
  const [wasShown] = useState(visible);
  // biome-ignore lint/correctness/useExhaustiveDependencies: one that never showed can't slide out
  useEffect(() => {
    if (!wasShown) onClosed?.();
  }, []);

  const body = typeof content === 'string' ? <Text style={styles.text}>{content}</Text> : content;
  return (
    <SlidingModal
      isVisible={visible}
      from="bottom"
      duration={visible ? 300 : 250}
      onDismiss={onPressCancel}
      onClosed={onClosed}
    >
      <View style={[styles.card, round && styles.round]}>
        <View style={styles.header}>
          <View style={styles.side} />
          <Text
            accessibilityRole="header"
            numberOfLines={1}
            style={[styles.title, round && styles.roundTitle]}
          >
            {title}
          </Text>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="关闭"
            hitSlop={14}
            onPress={onPressCancel}
            style={[styles.side, styles.close]}
          >
            <IconFont name="ic_26_close" size={20} color={ICON_GREY} />
          </Pressable>
        </View>
        {canScroll ? (
          <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
            {body}
          </ScrollView>
        ) : (
          <View style={styles.fixed}>{body}</View>
        )}
      </View>
    </SlidingModal>
  );
};

const styles = StyleSheet.create({
  card: { backgroundColor: PURE_WHITE, ...textStyles.touchBarPb },
  round: { borderTopLeftRadius: radii.button, borderTopRightRadius: radii.button },
  header: { flexDirection: 'row', alignItems: 'center', height: HEADER },
  side: { width: HEADER, height: HEADER },
  close: { alignItems: 'flex-end', justifyContent: 'center', paddingRight: 14 },
  title: { ...fonts.semibold, flex: 1, fontSize: 14, color: FONT_BLACK, textAlign: 'center' },
  roundTitle: { fontSize: 16, lineHeight: 24 },
  scroll: { flexGrow: 0, minHeight: 58, maxHeight: 412 },
  content: { paddingHorizontal: 20, paddingVertical: 10 },
  fixed: { height: screenMetrics.window.height - appConstants.secondaryHeaderHeight - 92 },
  text: { ...fonts.regular, fontSize: 14, lineHeight: 24, color: ICON_GREY },
});
