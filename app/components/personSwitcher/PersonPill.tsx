import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Avatar } from '../Avatar';
import { MultiColorIcon } from '../MultiColorIcon';
import { BORDER_COLOR, BROWNISH_GREY, FONT_BLACK, fonts } from '../tokens';

interface Props {
  avatarUrl?: string;
  name?: string;
  color?: string;
  hasSwitchBtn?: boolean;
  /** Lies over the corner of the avatar. */
  badge?: ReactNode;
  onPress: () => void;
}

/** The current person, with avatar and name; a press is for choosing another one. */
export const PersonPill = ({
  avatarUrl,
  name,
  color = FONT_BLACK,
  hasSwitchBtn = true,
  badge,
  onPress,
}: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`切换检测人，当前${name || '未命名'}`}
    hitSlop={6}
    onPress={onPress}
    style={styles.pill}
  >
    <View>
      <Avatar imgUri={avatarUrl} name={name} size="sm" />
      {badge && <View style={styles.badge}>{badge}</View>}
    </View>
    {!!name && (
      <Text allowFontScaling={false} numberOfLines={1} style={[styles.name, { color }]}>
        {name}
      </Text>
    )}
    {hasSwitchBtn ? (
      <View style={styles.icon}>
        <MultiColorIcon name="ic_20_switch" size={20} color={BROWNISH_GREY} />
      </View>
    ) : (
      <View style={styles.end} />
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 32,
    borderRadius: 32,
    borderWidth: 1,
    borderColor: BORDER_COLOR,
  },
  badge: { position: 'absolute', right: -4, bottom: -4 },
  name: { ...fonts.semibold, maxWidth: 130, marginLeft: 5, fontSize: 14, letterSpacing: 0.5 },
  icon: { marginLeft: 3, marginRight: 6 },
  end: { width: 10 },
});
