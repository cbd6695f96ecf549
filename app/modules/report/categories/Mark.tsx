import { StyleSheet, Text } from 'react-native';
import { fonts, radii } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';

interface Props {
  title?: string;
  color?: string;
  backColor?: string;
}

/** A small word behind a result. */
export const Mark = ({ title = '需关注', color = '#ff6259', backColor = '#fff1f0' }: Props) =>
  title ? (
    <Text style={[styles.mark, { color, borderColor: color, backgroundColor: backColor }]}>
      {title}
    </Text>
  ) : null;

const styles = StyleSheet.create({
  mark: {
    ...fonts.regular,
    flexShrink: 0,
    paddingHorizontal: 4,
    overflow: 'hidden',
    borderRadius: radii.tag,
    borderWidth: screenMetrics.onePt,
    fontSize: 11,
    lineHeight: 16,
  },
});
