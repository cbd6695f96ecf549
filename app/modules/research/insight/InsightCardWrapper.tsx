import { Image, type ImageRequireSource, Pressable, StyleSheet, Text, View } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { fonts, ICON_GREY, PURE_WHITE, radii } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';

interface Props {
  /** An address, or a picture shipped with the app. */
  image?: string | ImageRequireSource;
  description?: string;
  likeCount?: number;
  /** Taken off the card's width. */
  marginExtra?: number;
  handlePress?: () => void;
}

/** What research has found, in one sentence on a picture. */
export const InsightCardWrapper = ({
  image,
  description,
  likeCount = 0,
  marginExtra = 0,
  handlePress,
}: Props) => (
  <Pressable
    accessibilityRole="button"
    onPress={handlePress}
    style={({ pressed }) => [
      styles.card,
      { width: screenMetrics.window.width - 40 - marginExtra },
      pressed && styles.pressed,
    ]}
  >
    <Image
      accessible={false}
      source={typeof image === 'number' ? image : { uri: image }}
      style={StyleSheet.absoluteFill}
    />
    <View style={[StyleSheet.absoluteFill, styles.veil]} />
    <Text style={styles.description}>{description}</Text>
    <View style={styles.likes}>
      <IconFont name="ic_24_thumb_up_solid" size={14} color="rgba(255, 255, 255, 0.8)" />
      <Text style={styles.count}>
        {likeCount}
        <Text style={styles.unit}> 人有同感</Text>
      </Text>
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  card: {
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 120,
    padding: 20,
    paddingBottom: 16,
    borderRadius: radii.card,
    overflow: 'hidden',
    backgroundColor: ICON_GREY,
  },
  pressed: { opacity: 0.85 },
  veil: { backgroundColor: 'rgba(20, 24, 40, 0.55)' },
  description: { ...fonts.semibold, fontSize: 16, lineHeight: 24, color: PURE_WHITE },
  likes: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  count: { ...fonts.medium, fontSize: 14, lineHeight: 20, color: PURE_WHITE },
  unit: { ...fonts.regular, fontSize: 12 },
});
