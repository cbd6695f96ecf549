import { type ReactNode, useMemo } from 'react';
import { Pressable, SectionList, StyleSheet, Text, View } from 'react-native';
import { AboveKeyboard } from '@/components/AboveKeyboard';
import { IconFont } from '@/components/IconFont';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import { SctPersonItem } from '@/components/personSwitcher/SctPersonItem';
import type { usePersonList } from '@/components/personSwitcher/usePersonList';
import {
  ACTION_BLUE,
  ARROW_GREY,
  LINE,
  PURE_WHITE,
  spacing,
  textStyles,
} from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { screenMetrics } from '@/core/screenMetrics';
import type { DetectionPerson } from '@/core/types';
import { initSectionListData } from './personSections';

interface Props extends ReturnType<typeof usePersonList> {
  title: string;
  onPress: (person: DetectionPerson) => void;
  /** The person who is marked, where one is chosen rather than opened. */
  selectedId?: string;
  /** At the foot of the page. */
  children?: ReactNode;
}

/** Where the names beside the avatars begin. */
const TEXT_COLUMN = 36;

/** The tested persons of the account, own and shared. */
export const PersonListPage = ({
  title,
  onPress,
  selectedId,
  list,
  search,
  listProps,
  children,
}: Props) => {
  const sections = useMemo(() => initSectionListData(list), [list]);
  const isChoice = selectedId !== undefined;

  const renderPerson = (item: DetectionPerson, isLast: boolean) => {
    const isSelected = item.id === selectedId;
    return (
      <Pressable
        accessibilityRole={isChoice ? 'radio' : 'button'}
        accessibilityLabel={item.basic?.name}
        aria-checked={isChoice ? isSelected : undefined}
        onPress={() => onPress(item)}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <SctPersonItem item={item} />
        {isChoice ? (
          <IconFont
            name={isSelected ? 'ic_20_radio_button' : 'ic_20_radio_button_outline'}
            size={20}
            color={isSelected ? ACTION_BLUE : ARROW_GREY}
          />
        ) : (
          <IconFont name="ic_20_arrow" size={20} color={ARROW_GREY} style={styles.arrow} />
        )}
        {!isLast && <View style={styles.line} />}
      </Pressable>
    );
  };

  return (
    <AboveKeyboard style={styles.page}>
      <KLNavigationBar left="back" middle={title} right="placeholder" isBlur={false} />
      {search && <View style={styles.search}>{search}</View>}
      <SectionList
        {...listProps}
        sections={sections}
        extraData={selectedId}
        keyExtractor={({ id }) => id}
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({ section }) => (
          <Text accessibilityRole="header" style={styles.heading}>
            {section.title}
          </Text>
        )}
        renderItem={({ item, index, section }) =>
          renderPerson(item, index === section.data.length - 1)
        }
        contentContainerStyle={styles.content}
        style={styles.list}
      />
      {children}
    </AboveKeyboard>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: appConstants.secondaryHeaderHeight, backgroundColor: PURE_WHITE },
  search: {
    flexDirection: 'row',
    paddingHorizontal: spacing.lg,
    paddingTop: spacing.md,
  },
  list: { flex: 1 },
  content: {
    paddingHorizontal: spacing.lg,
    paddingBottom: spacing.xl + appConstants.touchBarHeight,
  },
  heading: { ...textStyles.secondary, marginTop: spacing.lg, marginBottom: spacing.sm },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    minHeight: 56,
  },
  // The arrow is narrower than its box.
  arrow: { marginRight: -6 },
  pressed: { opacity: 0.6 },
  line: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: TEXT_COLUMN,
    height: screenMetrics.onePt,
    backgroundColor: LINE,
  },
});
