import { createContext, useContext } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { PURE_WHITE, textStyles } from '@/components/tokens';
import { BottomTabItem } from './BottomTabItem';
import { navigator } from './navigator';
import { tabStack } from './routes';
import { tabPressHandlers } from './tabPressHandlers';

/** Name of the tab that a screen stands in; absent outside the tabs. */
export const TabContext = createContext<string | undefined>(undefined);

const pressTab = ({ name, onPressKey }: (typeof tabStack)[number], focused: boolean) => {
  // Before the switch: the handlers ask which screen was in front when the tab was pressed.
  tabPressHandlers[onPressKey]();
  if (focused) navigator.popToTop();
  else navigator.navigate(name);
};

export const TabBar = () => {
  const current = useContext(TabContext);
  return (
    <View style={styles.bar} accessibilityRole="tablist">
      {tabStack.map((tab) => (
        <Pressable
          key={tab.name}
          testID={`tab:${tab.name}`}
          accessibilityRole="tab"
          accessibilityState={{ selected: tab.name === current }}
          onPress={() => pressTab(tab, tab.name === current)}
        >
          <BottomTabItem tabName={tab.name} focused={tab.name === current} />
        </Pressable>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    ...textStyles.touchBarPb,
    flexDirection: 'row',
    backgroundColor: PURE_WHITE,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#e8e8ec',
  },
});
