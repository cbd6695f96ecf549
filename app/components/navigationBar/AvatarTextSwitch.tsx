import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { getIconType } from '@/core/products/profiles';
import type { Detection } from '@/core/types';
import { PersonPill } from '../personSwitcher/PersonPill';
import { ACTION_BLUE, fonts, ORANGISH, PURE_WHITE } from '../tokens';

export interface AvatarTextSwitchProps {
  avatarUrl?: string;
  name?: string;
  hasSwitchBtn?: boolean;
  /** A paternal-line product among them puts its badge on the avatar. */
  detectionInfo?: Detection | Detection[];
  color?: string;
}

/** The first one that the person has counts. */
const badgeColors = { y: ACTION_BLUE, pcr_y: ORANGISH };

const findBadge = (detectionInfo: Detection | Detection[]) => {
  const types = [detectionInfo].flat().map((detection) => getIconType(detection));
  return (Object.keys(badgeColors) as (keyof typeof badgeColors)[]).find((type) =>
    types.includes(type),
  );
};

/** The current person; a press opens the person switcher. */
export const AvatarTextSwitch = ({ detectionInfo = [], ...pill }: AvatarTextSwitchProps) => {
  const screen = useContext(NavigationContext);
  const badge = findBadge(detectionInfo);

  const open = async () => {
    const { showPersonSwitcher } = await import('../personSwitcher/showPersonSwitcher');
    showPersonSwitcher(() => screen?.isFocused() !== false);
  };

  return (
    <PersonPill
      {...pill}
      badge={
        badge && (
          <View style={[styles.badge, { backgroundColor: badgeColors[badge] }]}>
            <Text allowFontScaling={false} style={styles.letter}>
              Y
            </Text>
          </View>
        )
      }
      onPress={open}
    />
  );
};

const styles = StyleSheet.create({
  badge: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    borderWidth: 1.5,
    borderColor: PURE_WHITE,
  },
  letter: { ...fonts.semibold, fontSize: 10, lineHeight: 13, color: PURE_WHITE },
});
