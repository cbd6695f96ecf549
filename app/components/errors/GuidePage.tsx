import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { appConstants } from '@/core/constants';
import { FONT_BLACK, FONT_LIGHT_BLACK, fonts, PURE_WHITE, spacing, textStyles } from '../tokens';
import { Drawing, type DrawingName } from './Drawing';

interface Props {
  drawing: DrawingName;
  title: string;
  /** Paragraphs, each with or without a heading. */
  sections: { heading?: string; text: string }[];
  children: ReactNode;
}

/** Explains at some length why a person has no result, and what helps. */
export const GuidePage = ({ drawing, title, sections, children }: Props) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <Drawing name={drawing} />
    <Text accessibilityRole="header" maxFontSizeMultiplier={1.1} style={styles.title}>
      {title}
    </Text>
    {sections.map(({ heading, text }) => (
      <Text key={text} style={styles.text}>
        {heading && <Text style={styles.heading}>{`${heading}\n`}</Text>}
        {text}
      </Text>
    ))}
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { backgroundColor: PURE_WHITE },
  content: {
    alignItems: 'center',
    gap: spacing.xl,
    paddingTop: appConstants.secondaryHeaderHeight + 80,
    paddingHorizontal: spacing.xl,
    paddingBottom: spacing.xl + appConstants.touchBarHeight,
  },
  title: { ...textStyles.headline, textAlign: 'center' },
  heading: { ...fonts.semibold, fontSize: 16, lineHeight: 30, color: FONT_BLACK },
  text: {
    ...fonts.regular,
    alignSelf: 'stretch',
    fontSize: 15,
    lineHeight: 25,
    color: FONT_LIGHT_BLACK,
  },
});
