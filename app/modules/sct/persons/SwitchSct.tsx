import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullButton } from '@/components/FullButton';
import { usePersonList } from '@/components/personSwitcher/usePersonList';
import { spacing } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { alertService } from '@/core/overlays/alertService';
import { getCurrentSctPersonSelector } from '@/core/state/selectors';
import { useAppSelector } from '@/core/state/store';
import type { DetectionPerson } from '@/core/types';
import { PersonListPage } from './PersonListPage';
import { switchPerson } from './switchPerson';

/** Chooses whose results the whole app shows. */
export const SwitchSct = ({ switchPersonCb }: { switchPersonCb?: () => void }) => {
  const currentId = useAppSelector(getCurrentSctPersonSelector).id;
  const [selected, setSelected] = useState<DetectionPerson>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the mark follows the current person
  useEffect(() => setSelected(undefined), [currentId]);
  const isOther = selected && selected.id !== currentId;

  const gotoConfirmSwitch = () => {
    if (!selected) return;
    alertService.alert(
      '切换确认',
      `切换检测人后，将展示 ${selected.basic.name} 的检测结果。确认要切换吗？`,
      [
        { text: '取消' },
        {
          text: '确认切换',
          onPress: () =>
            switchPerson(
              selected,
              typeof switchPersonCb === 'function' ? switchPersonCb : undefined,
            ),
        },
      ],
    );
  };

  return (
    <PersonListPage
      title="切换检测人"
      selectedId={selected?.id ?? currentId ?? ''}
      onPress={setSelected}
      {...usePersonList()}
    >
      <View style={styles.foot}>
        <FullButton disabled={!isOther} disableType="prompt" handlePress={gotoConfirmSwitch}>
          切换
        </FullButton>
      </View>
    </PersonListPage>
  );
};

const styles = StyleSheet.create({
  foot: {
    paddingHorizontal: spacing.lg,
    paddingTop: spacing.md,
    paddingBottom: spacing.lg + appConstants.touchBarHeight,
  },
});
