import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { FEED_LIST_SMALL } from '@/components/thumbnails';
import { FONT_BLACK, fonts, textStyles } from '@/components/tokens';
import type { FeedItem } from '../types';
import { DateLine } from './DateLine';

const articleTypeLabels: Record<string, string | undefined> = {
  resultsInterpret: '检测结果解读',
  itemsUpdate: '项目更新',
  productIntroduction: '产品介绍',
  userStory: '用户故事',
  itemIntroduction: '项目介绍',
  genetic_knowledge: '检测小课堂',
};

interface Props {
  data: NonNullable<FeedItem['data']>;
  articleDate?: string;
  readDate?: number | null;
  handlePress: () => void;
  useListImg?: boolean;
}

/** A text beside a small picture. */
export const ThumbnailArticle = ({
  data,
  articleDate,
  readDate,
  handlePress,
  useListImg = false,
}: Props) => {
  const ownPicture = useListImg ? data.listImageUrl : data.headImageUrl;
  const picture = ownPicture?.trim() ? ownPicture : data.shareImageUrl;
  const label = articleTypeLabels[data.articleType ?? ''];
  return (
    <Pressable
      accessibilityRole="button"
      onPress={handlePress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      {label && <Text style={styles.label}>{label}</Text>}
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.title}>
            {data.title}
          </Text>
          {!!data.summary && (
            <Text numberOfLines={2} style={styles.summary}>
              {data.summary}
            </Text>
          )}
          <DateLine readDate={readDate} articleDate={articleDate} from={data.from} />
        </View>
        <View style={styles.picture}>
          {!!picture && (
            <Image
              accessible={false}
              source={{ uri: `${picture}!${FEED_LIST_SMALL}` }}
              style={StyleSheet.absoluteFill}
            />
          )}
        </View>
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  label: { ...textStyles.note, marginBottom: 4 },
  row: { flexDirection: 'row', gap: 20 },
  texts: { flex: 1, gap: 4 },
  title: { ...fonts.semibold, fontSize: 14, lineHeight: 24, color: FONT_BLACK },
  summary: textStyles.note,
  picture: {
    width: 88,
    height: 66,
    marginTop: 4,
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: '#E9E9EC',
  },
});
