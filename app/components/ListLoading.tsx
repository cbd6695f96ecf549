import { StyleSheet, Text } from 'react-native';
import { convertNewLine } from '@/core/utils';
import { Loading } from './Loading';
import { FONT_LIGHT_BLACK, fonts } from './tokens';

interface Props {
  size?: 'sm' | 'md' | 'lg';
  text?: string;
  isShow?: boolean;
  isEnd?: boolean;
  /** An empty one shows nothing. */
  endText?: string;
}

/** The footer of a list that loads page by page. */
export const ListLoading = ({
  size = 'sm',
  text = '',
  isShow = false,
  isEnd = false,
  endText = '没有更多了',
}: Props) => {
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
  end: {
    ...fonts.regular,
    fontSize: 12,
    letterSpacing: 1,
    color: FONT_LIGHT_BLACK,
    textAlign: 'center',
  },
});
