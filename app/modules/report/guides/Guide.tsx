import type { ComponentType } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { HeaderView } from '@/components/headers/HeaderView';
import { ReturnBtn } from '@/components/headers/ReturnBtn';
import {
  ACTION_BLUE,
  BACKGROUND_COLOR,
  BROWNISH_GREY,
  LIGHT_OLIVE_GREEN,
  LINE,
  PURE_WHITE,
  radii,
  spacing,
  textStyles,
} from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import { navigator } from '@/navigation/navigator';
import { Banner, LANDSCAPE_HEIGHT } from './Banner';

interface Props {
  title: string;
  /** One or two lines at the top; `closing` stands at the end. */
  lead: string[];
  cards: { title: string; text: string; Drawing: ComponentType }[];
  closing: string[];
  /** Name of the module whose results the guide explains. */
  category: string;
}

const Lines = ({ lines }: { lines: string[] }) => (
  <View>
    {lines.map((line) => (
      <Text key={line} style={styles.line}>
        {line}
      </Text>
    ))}
  </View>
);

/** Explains in a few pictures what a module's results mean. */
export const Guide = ({ title, lead, cards, closing, category }: Props) => {
  const leave = () => navigator.pop();
  return (
    <View style={styles.screen}>
      <HeaderView
        title={title}
        color={LIGHT_OLIVE_GREEN}
        leftComponent={<ReturnBtn onPress={leave} />}
      />
      <ScrollView>
        <Banner>
          <View style={styles.header}>
            <Lines lines={lead} />
            <Text allowFontScaling={false} style={styles.caption}>
              以下概念可以帮助你更好地理解检测结果
            </Text>
          </View>
        </Banner>
        <View style={styles.cards}>
          {cards.map(({ title: name, text, Drawing }, index) => (
            <View key={name} style={styles.card}>
              <Text style={styles.index}>- {index + 1} -</Text>
              <Text accessibilityRole="header" style={styles.name}>
                {name}
              </Text>
              <Drawing />
              <Text style={styles.text}>{text}</Text>
            </View>
          ))}
        </View>
        <Banner hasRoad>
          <View style={styles.footer}>
            <Lines lines={closing} />
            <Pressable
              accessibilityRole="button"
              onPress={leave}
              style={({ pressed }) => [styles.link, pressed && styles.pressed]}
            >
              <Text style={styles.linkText}>进入{category}检测结果→</Text>
            </Pressable>
          </View>
        </Banner>
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: BACKGROUND_COLOR },
  header: {
    alignItems: 'center',
    gap: 80,
    paddingTop: spacing.xl,
    paddingHorizontal: spacing.xl,
    paddingBottom: spacing.sm,
  },
  line: { ...textStyles.cardTitle, lineHeight: 28, textAlign: 'center' },
  caption: { ...textStyles.note, color: BROWNISH_GREY, textAlign: 'center' },
  cards: { gap: spacing.md, padding: spacing.lg },
  card: {
    gap: spacing.md,
    padding: spacing.lg,
    borderWidth: screenMetrics.onePt,
    borderColor: LINE,
    borderRadius: radii.card,
    backgroundColor: PURE_WHITE,
  },
  index: { ...textStyles.note, textAlign: 'center' },
  name: { ...textStyles.cardTitle, textAlign: 'center' },
  text: { ...textStyles.secondary, lineHeight: 24 },
  footer: {
    alignItems: 'center',
    gap: spacing.lg,
    padding: spacing.xl,
    paddingBottom: LANDSCAPE_HEIGHT,
  },
  link: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: spacing.xl,
    borderRadius: 22,
    backgroundColor: PURE_WHITE,
  },
  pressed: { opacity: 0.5 },
  linkText: { ...textStyles.cardTitle, color: ACTION_BLUE },
});
