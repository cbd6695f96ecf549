import { Image, type ImageRequireSource, Pressable, StyleSheet } from 'react-native';
import { FEED_LIST_WIDE } from '@/components/thumbnails';
import { getImageSize } from '@/core/utils';
import { DateLine, type DateLineProps } from './DateLine';

interface Props extends DateLineProps {
  /** An address, or a picture shipped with the app. */
  image?: string | ImageRequireSource;
  handlePress: () => void;
}

/** A wide picture, above a line with the date if it has one. */
export const ActivityCard = ({ image, handlePress, ...date }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="活动"
    onPress={handlePress}
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
  >
    <Image
      accessible={false}
      source={typeof image === 'string' ? { uri: `${image}!${FEED_LIST_WIDE}` } : image}
      resizeMode="cover"
      style={[styles.picture, getImageSize({ width: 335, height: 120 })]}
    />
    {(date.articleDate || date.from) && <DateLine {...date} />}
  </Pressable>
);

const styles = StyleSheet.create({
  card: { gap: 8 },
  pressed: { opacity: 0.7 },
  picture: { borderRadius: 6, backgroundColor: '#E9E9EC' },
});
