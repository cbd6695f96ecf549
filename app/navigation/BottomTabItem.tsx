import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { Image, Platform, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { BROWNISH_GREY, FONT_BLACK, PURE_WHITE, RED } from '@/components/tokens';
import { guestOrNoSctSelector } from '@/core/state/accountSelectors';
import { useAppSelector } from '@/core/state/store';
import { isUrlIcon, tabbarConfigStore } from '@/core/stores/TabbarConfigStore';
import { tabbarReminderStore } from '@/core/stores/TabbarReminderStore';

interface Props {
  /** The tab's `name`. */
  tabName: string;
  focused: boolean;
}

const exampleLabels: Record<string, string | undefined> = {
  reportStack: '健康示例',
  ancestorStack: '祖源示例',
};

/** Icon, badge dot and label of a bottom tab. */
export const BottomTabItem = observer(({ tabName, focused }: Props) => {
  const guestOrNoSct = useAppSelector(guestOrNoSctSelector);
  const { width } = useWindowDimensions();
  const tab = tabbarConfigStore.tabStack.find(({ name }) => name === tabName);
  const selectedIcon = tab?.selectedIcon;

  useEffect(() => {
    tabbarConfigStore.preloadIcons([{ selectedIcon }]);
  }, [selectedIcon]);

  if (!tab) return null;

  const icon = focused ? tab.selectedIcon : tab.icon;
  return (
    <View style={[styles.item, { width: width / 5 }]}>
      <View style={styles.iconBox}>
        {isUrlIcon(icon) ? (
          <Image source={{ uri: icon }} style={styles.image} resizeMode="contain" />
        ) : (
          <IconFont name={icon} size={29} />
        )}
        {tabbarReminderStore.getReminder(tab.remindKey) !== 0 && (
          <View testID={`badge:${tabName}`} style={styles.badge} />
        )}
      </View>
      <Text style={[styles.label, focused && styles.focusedLabel]}>
        {(guestOrNoSct && exampleLabels[tabName]) || tab.label}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  item: {
    alignItems: 'center',
    backgroundColor: PURE_WHITE,
    paddingTop: 8,
    paddingBottom: Platform.select({ ios: 4, default: 14 }),
  },
  iconBox: { width: 38, alignItems: 'center' },
  image: { width: 29, height: 29 },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: RED,
  },
  label: { fontSize: 10, lineHeight: 16, textAlign: 'center', color: BROWNISH_GREY },
  focusedLabel: { color: FONT_BLACK },
});
