import { createRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { EmptyPage } from '@/components/EmptyPage';
import { IconFont } from '@/components/IconFont';
import { RowGroup } from '@/components/RowGroup';
import { ACTION_BLUE, ARROW_GREY, PAGE_GROUND, spacing, textStyles } from '@/components/tokens';
import { saveCrtSelect, saveScrollState } from '@/core/api/compareActions';
import { appConstants } from '@/core/constants';
import { type CompareGroup, reportSel } from '@/core/state/selectors';
import { stateStore, useAppSelector } from '@/core/state/store';
import { BaseScreen } from '@/navigation/BaseScreen';
import { navigator } from '@/navigation/navigator';
import { fetchComparison, hasComparison } from '../state/familyTree';

const { dispatch, getState } = stateStore;

interface ListProps {
  onChoose: (id: string, classify: string) => void;
}

/** The categories, one of them open at most. The place in the list is kept for the next choice. */
const Groups = ({ onChoose }: ListProps) => {
  const groups = useAppSelector(reportSel.getCompareItemSelector);
  const chosen = useAppSelector(({ compareItem }) => compareItem.crtSelect?.id);
  const [{ scrollY, foldSwitch }] = useState(() => getState().compareItem.viewState);
  const [open, setOpen] = useState(() => foldSwitch?.indexOf(true) ?? -1);
  const [scroller] = useState(() => createRef<ScrollView>());
  const [offset] = useState(() => ({ y: scrollY ?? 0, isRestored: !scrollY }));

  const handleFold = (index: number) => {
    setOpen(open === index ? -1 : index);
    scroller.current?.scrollTo({ y: 0, animated: false });
  };

  const choose = (id: string, { classify }: CompareGroup) => {
    const fold = groups.map((_, index) => index === open);
    dispatch(saveScrollState(offset.y, fold));
    dispatch(saveCrtSelect(id, classify));
    onChoose(id, classify);
  };

  if (!groups.length) return <EmptyPage text="家族树上还没有可以对比的检测项目" />;
  return (
    <ScrollView
      ref={scroller}
      onScroll={({ nativeEvent }) => {
        if (offset.isRestored) offset.y = nativeEvent.contentOffset.y;
      }}
      onContentSizeChange={() => {
        if (offset.isRestored) return;
        scroller.current?.scrollTo({ y: offset.y, animated: false });
        offset.isRestored = true;
      }}
      contentContainerStyle={styles.content}
      style={styles.page}
    >
      {groups.map((group, index) => (
        <RowGroup key={group.classify}>
          <Pressable
            accessibilityRole="button"
            aria-expanded={index === open}
            onPress={() => handleFold(index)}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <Text style={[textStyles.cardTitle, styles.name]}>{group.name}</Text>
            <Text style={textStyles.secondary}>{`共${group.items.length}项`}</Text>
            <IconFont
              name="ic_20_arrow"
              size={20}
              color={ARROW_GREY}
              style={{ transform: [{ rotate: index === open ? '270deg' : '90deg' }] }}
            />
          </Pressable>
          {index === open &&
            group.items.map(({ id, name }) => (
              <Pressable
                key={id}
                accessibilityRole="radio"
                aria-checked={id === chosen}
                onPress={() => choose(id, group)}
                style={({ pressed }) => [styles.row, pressed && styles.pressed]}
              >
                <Text style={[textStyles.body, styles.name, id === chosen && styles.chosen]}>
                  {name}
                </Text>
                {id === chosen && (
                  <IconFont name="ic_20_check_small" size={20} color={ACTION_BLUE} />
                )}
              </Pressable>
            ))}
        </RowGroup>
      ))}
    </ScrollView>
  );
};

/** Chooses what the family compares. */
export class FamilyCompareList extends BaseScreen<{ from?: string }, object> {
  state = { loading: !hasComparison(getState()), data: {} };

  getNavBarConfig = () =>
    ({ left: 'back', middle: '选择检测项目', right: 'placeholder', isBlur: false }) as const;

  fetchData = async () => {
    if (!hasComparison(getState())) await dispatch(fetchComparison());
    return {};
  };

  private open = (crtSelectId: string) => {
    const { from, navigation } = this.props;
    if (from === 'result') navigator.closeScreen(navigation.state.key);
    else navigator.push('family-tree/compare/result', { crtSelectId });
  };

  renderContent = () => <Groups onChoose={this.open} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PAGE_GROUND },
  content: {
    gap: spacing.md,
    padding: spacing.lg,
    paddingBottom: spacing.lg + appConstants.touchBarHeight,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    minHeight: 48,
    paddingRight: spacing.lg,
  },
  pressed: { opacity: 0.6 },
  name: { flex: 1 },
  chosen: { color: ACTION_BLUE },
});
