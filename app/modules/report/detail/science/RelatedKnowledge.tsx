import { Image, StyleSheet, Text, View } from 'react-native';
import { LINE, radii, spacing, textStyles } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import type { KnowledgeArticle } from '../types';
import { RichText } from '../widgets/RichText';

/** Articles about what an item means in life. */
export const RelatedKnowledge = ({
  relevantKnowledges = [],
}: {
  relevantKnowledges?: KnowledgeArticle[];
}) => (
  <View style={styles.articles}>
    {relevantKnowledges.map(({ title, imageUrl, content }, index) => (
      <View
        key={index}
        style={[styles.article, index < relevantKnowledges.length - 1 && styles.divided]}
      >
        <Text style={textStyles.cardTitle}>{title}</Text>
        {!!imageUrl && <Image source={{ uri: imageUrl }} style={styles.picture} />}
        {!!content && <RichText text={content} style={styles.text} />}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  articles: { gap: spacing.lg },
  article: { gap: spacing.md },
  divided: {
    paddingBottom: spacing.lg,
    borderBottomWidth: screenMetrics.onePt,
    borderBottomColor: LINE,
  },
  picture: { width: '100%', aspectRatio: 1 / 0.579, borderRadius: radii.button },
  text: { lineHeight: 28 },
});
