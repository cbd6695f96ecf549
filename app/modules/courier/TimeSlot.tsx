import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { SlidingModal } from '@/components/SlidingModal';
import {
  ACTION_BLUE,
  ARROW_GREY,
  fonts,
  ICON_GREY,
  PAGE_GROUND,
  PURE_WHITE,
  radii,
  spacing,
  textStyles,
} from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { screenMetrics } from '@/core/screenMetrics';
import { isSameDay, nextDay, slotsOf } from './slots';

interface Props {
  visible: boolean;
  selectedTime?: number;
  /** Receives the beginning of the slot. */
  onChange: (time: number) => void;
  onClose: () => void;
}

const days: [title: string, getTime: () => number][] = [
  ['今天', () => Date.now()],
  ['明天', () => nextDay(Date.now())],
];

/** When the courier shall come: two hours of today or tomorrow that haven't gone by. */
export const TimeSlot = ({ visible, selectedTime, onChange, onClose }: Props) => {
  const [currentTime, setCurrentTime] = useState(() => Date.now());
  const now = Date.now();
  return (
    <SlidingModal isVisible={visible} from="bottom" onDismiss={onClose} style={styles.sheet}>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={textStyles.cardTitle}>
          预约时段选择
        </Text>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="关闭"
          hitSlop={12}
          onPress={onClose}
        >
          <IconFont name="ic_20_close_small" size={20} color={ICON_GREY} />
        </Pressable>
      </View>
      <View style={styles.columns}>
        <View accessibilityRole="tablist" style={styles.days}>
          {days.map(([title, getTime]) => {
            const isShown = isSameDay(currentTime, getTime());
            return (
              <Pressable
                key={title}
                accessibilityRole="tab"
                aria-selected={isShown}
                onPress={() => setCurrentTime(getTime())}
                style={[styles.day, isShown && styles.shownDay]}
              >
                <Text style={[textStyles.body, isShown && styles.active]}>{title}</Text>
              </Pressable>
            );
          })}
        </View>
        <ScrollView style={styles.slots}>
          {slotsOf(currentTime).map(({ text, start, end }) => {
            const isChosen =
              selectedTime !== undefined && start <= selectedTime && selectedTime < end;
            const isOver = !isChosen && isSameDay(currentTime, now) && now > end;
            return (
              <Pressable
                key={text}
                accessibilityRole="radio"
                aria-checked={isChosen}
                aria-disabled={isOver}
                disabled={isOver}
                onPress={() => {
                  onChange(start);
                  onClose();
                }}
                style={({ pressed }) => [styles.slot, pressed && styles.pressed]}
              >
                <Text style={[textStyles.body, isChosen && styles.active, isOver && styles.over]}>
                  {text}
                </Text>
                {isChosen && <IconFont name="ic_20_check_small" size={20} color={ACTION_BLUE} />}
              </Pressable>
            );
          })}
        </ScrollView>
      </View>
    </SlidingModal>
  );
};

const styles = StyleSheet.create({
  sheet: {
    maxHeight: screenMetrics.window.height * 0.6,
    paddingBottom: appConstants.touchBarHeight,
    overflow: 'hidden',
    borderTopLeftRadius: radii.card,
    borderTopRightRadius: radii.card,
    backgroundColor: PURE_WHITE,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spacing.lg,
  },
  columns: { flexDirection: 'row', flexShrink: 1 },
  days: { width: '35%', backgroundColor: PAGE_GROUND },
  day: { minHeight: 52, justifyContent: 'center', paddingHorizontal: spacing.lg },
  shownDay: { backgroundColor: PURE_WHITE },
  active: { ...fonts.semibold, color: ACTION_BLUE },
  over: { color: ARROW_GREY },
  slots: { flex: 1 },
  slot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: spacing.lg,
  },
  pressed: { opacity: 0.6 },
});
