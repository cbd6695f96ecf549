import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { LINE, PAGE_GROUND, radii, spacing, textStyles } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';

interface Props {
  image?: string;
  description?: string;
  likeCount?: number;
  handlePress: () => void;
}

export const InsightListCard = ({ image, description, likeCount = 0, handlePress }: Props) => (
  <Pressable
    accessibilityRole="button"
    onPress={handlePress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.description}>
        {description}
      </Text>
      <View style={styles.likes}>
        <IconFont name="ic_24_thumb_up_solid" size={12} color="#c1c1ca" />
        <Text style={textStyles.note}>有同感 {likeCount}</Text>
      </View>
    </View>
    <Image accessible={false} source={{ uri: image }} style={styles.picture} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.lg,
    minHeight: 110,
    marginHorizontal: spacing.lg,
    borderBottomWidth: screenMetrics.onePt,
    borderBottomColor: LINE,
  },
  pressed: { opacity: 0.4 },
  texts: { flex: 1, gap: spacing.sm },
  description: { ...textStyles.body, minHeight: 2 * textStyles.body.lineHeight },
  likes: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  picture: { width: 88, height: 68, borderRadius: radii.button, backgroundColor: PAGE_GROUND },
});
