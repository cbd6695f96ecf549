import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { HtmlText } from '@/components/HtmlText';
import { PAGE_GROUND, spacing, textStyles } from '@/components/tokens';

interface Props {
  /** An address, or a picture that ships with the app. */
  icon?: ImageSourcePropType | string;
  iconSize?: keyof typeof diameters;
  title: string;
  /** Plain text or HTML. */
  content?: string;
}

const diameters = { sm: 32, md: 48, lg: 60 };

/** One thing worth knowing, beside its picture. */
export const RelatedKnowledgeItem = ({ icon, iconSize = 'sm', title, content }: Props) => {
  const size = diameters[iconSize];
  return (
    <View style={styles.row}>
      <Image
        accessible={false}
        source={typeof icon === 'string' ? { uri: icon } : icon}
        style={[styles.icon, { width: size, height: size, borderRadius: size / 2 }]}
      />
      <View style={styles.words}>
        <Text style={textStyles.cardTitle}>{title}</Text>
        <HtmlText html={content} style={textStyles.secondary} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.md },
  icon: { backgroundColor: PAGE_GROUND },
  words: { flex: 1, gap: spacing.xs },
});
