import { Image, StyleSheet, Text, View } from 'react-native';
import { HtmlText } from '@/components/HtmlText';
import { LINE, radii, spacing, textStyles } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import { paragraph } from '../paragraph';
import type { KnowledgeArticle } from '../types';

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
        <HtmlText html={content} style={styles.text} />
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
  text: { ...paragraph, lineHeight: 28 },
});
