import { Pressable, StyleSheet, Text } from 'react-native';
import { convertNewLine } from '@/core/utils';
import { Loading } from './Loading';
import { ACTION_BLUE, FONT_LIGHT_BLACK, fonts, textStyles } from './tokens';

interface Props {
  size?: 'sm' | 'md' | 'lg';
  text?: string;
  isShow?: boolean;
  isEnd?: boolean;
  /** An empty one shows nothing. */
  endText?: string;
  /** The next page has failed; asks for it again. */
  onRetry?: () => void;
}

/** The footer of a list that loads page by page. */
export const ListLoading = ({
  size = 'sm',
  text = '',
  isShow = false,
  isEnd = false,
  endText = '没有更多了',
  onRetry,
}: Props) => {
  if (onRetry) {
    return (
      <Pressable accessibilityRole="button" onPress={onRetry} style={styles.retry}>
        <Text style={styles.retryText}>加载失败，点击重试</Text>
      </Pressable>
    );
  }
  if (isEnd) {
    return endText ? (
      <Text numberOfLines={2} style={styles.end}>
        {convertNewLine(endText)}
      </Text>
    ) : null;
  }
  return isShow ? <Loading size={size} text={text} isBlur={false} /> : null;
};

const styles = StyleSheet.create({
  retry: { minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  retryText: { ...textStyles.secondary, color: ACTION_BLUE },
  end: {
    ...fonts.regular,
    fontSize: 12,
    letterSpacing: 1,
    color: FONT_LIGHT_BLACK,
    textAlign: 'center',
  },
});
