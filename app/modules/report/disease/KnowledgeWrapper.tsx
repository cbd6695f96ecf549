import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type GlyphName, IconFont } from '@/components/IconFont';
import { ORANGEY_YELLOW, spacing, textStyles, WHITE } from '@/components/tokens';
import { useThemeColor } from '../detail/themeColor';

interface Props {
  icon: GlyphName;
  title: string;
  /** How far a disease is researched, from 0 to 3. */
  star?: number;
  children: ReactNode;
}

/** One subject of the knowledge about a disease. */
export const KnowledgeWrapper = ({ icon, title, star = 0, children }: Props) => {
  const color = useThemeColor();
  return (
    <View style={styles.subject}>
      <View style={styles.header}>
        <IconFont name={icon} size={20} color={color} />
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {title === '疾病研究现状' && (
          <View accessible accessibilityLabel={`${star}星`} style={styles.stars}>
            {[0, 1, 2].map((position) => (
              <IconFont
                key={position}
                name="ic_24_star_solid"
                size={16}
                color={position < star ? ORANGEY_YELLOW : WHITE}
              />
            ))}
          </View>
        )}
      </View>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  subject: { gap: spacing.md },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  title: { ...textStyles.cardTitle, flex: 1 },
  stars: { flexDirection: 'row', gap: 2 },
});
