import { Image, StyleSheet, Text, View } from 'react-native';
import { fonts, LINE, PAGE_GROUND, PURE_WHITE, radii } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';

const { width } = screenMetrics.window;
const MOST = 3;

const sizeOf = (count: number) => {
  if (count === 1) return { width: width - 40, height: ((width - 40) * 24) / 67 };
  if (count === 2) return { width: (width - 50) / 2, height: (((width - 50) / 2) * 50) / 81 };
  return { width: (width - 60) / 3, height: (width - 60) / 3 };
};

/** The first pictures of a comment, and how many follow. */
export const Thumbnails = ({ images }: { images: string[] }) => {
  const size = sizeOf(images.length);
  const hidden = images.length - MOST;
  return (
    <View style={styles.row}>
      {images.slice(0, MOST).map((uri, index) => (
        <View key={index} style={[styles.frame, size]}>
          {/* Android would keep whole photos in its memory. */}
          <Image source={{ uri }} resizeMethod="resize" style={StyleSheet.absoluteFill} />
          {index === MOST - 1 && hidden > 0 && (
            <View style={[StyleSheet.absoluteFill, styles.rest]}>
              <Text style={styles.count}>+{hidden}</Text>
            </View>
          )}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  frame: {
    overflow: 'hidden',
    borderWidth: screenMetrics.onePt,
    borderColor: LINE,
    borderRadius: radii.button,
    backgroundColor: PAGE_GROUND,
  },
  rest: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  count: { ...fonts.semibold, fontSize: 20, color: PURE_WHITE },
});
