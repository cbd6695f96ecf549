import { FlatList, Pressable, StyleSheet, Text } from 'react-native';
import { SlidingModal } from '@/components/SlidingModal';
import {
  ACTION_BLUE,
  fonts,
  PURE_WHITE,
  spacing,
  TINTED_BLUE,
  textStyles,
} from '@/components/tokens';
import { appConstants } from '@/core/constants';

interface Props {
  visible: boolean;
  /** The labels. */
  tabs: string[];
  activeTab: number;
  onTabPress: (index: number) => void;
  onClose: () => void;
}

/** All tabs one below the other, where the row has no room for them. */
export const ExpandPanel = ({ visible, tabs, activeTab, onTabPress, onClose }: Props) => (
  <SlidingModal isVisible={visible} from="right" onDismiss={onClose} style={styles.panel}>
    <FlatList
      data={tabs}
      keyExtractor={(_, index) => String(index)}
      contentContainerStyle={styles.list}
      renderItem={({ item, index }) => (
        <Pressable
          accessibilityRole="tab"
          aria-selected={index === activeTab}
          onPress={() => onTabPress(index)}
          style={({ pressed }) => [
            styles.row,
            index === activeTab && styles.active,
            pressed && styles.pressed,
          ]}
        >
          <Text style={[styles.label, index === activeTab && styles.activeLabel]}>{item}</Text>
        </Pressable>
      )}
    />
  </SlidingModal>
);

const styles = StyleSheet.create({
  panel: { width: 280, backgroundColor: PURE_WHITE },
  list: {
    paddingTop: appConstants.statusBarHeight + spacing.xl,
    paddingBottom: appConstants.touchBarHeight + spacing.xl,
    paddingHorizontal: spacing.sm,
  },
  row: { minHeight: 48, justifyContent: 'center', padding: spacing.md, borderRadius: 8 },
  active: { backgroundColor: TINTED_BLUE },
  pressed: { opacity: 0.7 },
  label: textStyles.body,
  activeLabel: { ...fonts.semibold, color: ACTION_BLUE },
});
