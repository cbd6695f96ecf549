import { Pressable, StyleSheet, Text, View } from 'react-native';
import { getCurrentSctPersonSelector } from '@/core/state/selectors';
import { useAppSelector } from '@/core/state/store';
import { userNameAbbreviation } from '@/core/utils';
import { navigator } from '@/navigation/navigator';
import { Avatar } from '../Avatar';
import { FONT_GRAY, fonts, PURE_WHITE } from '../tokens';

const measures = {
  lg: { diameter: 72, letter: 20 },
  md: { diameter: 54, letter: 18 },
  sm: { diameter: 36, letter: 16 },
  xs: { diameter: 30, letter: 14 },
  xxs: { diameter: 26, letter: 14 },
};

interface Props {
  size?: keyof typeof measures;
  skinType?: 'Home';
}

/** The current person's avatar; a press opens the screen to choose another person. */
export const ChangePersonBtn = ({ size = 'xs', skinType }: Props) => {
  const { basic } = useAppSelector(getCurrentSctPersonSelector);
  const hasPersons = useAppSelector(({ user }) => !!user.detectionPersons?.count);
  if (!hasPersons) return null;

  const { diameter, letter } = measures[size];
  const isHome = skinType === 'Home';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`切换检测人，当前${basic?.name || '未命名'}`}
      hitSlop={hitSlop}
      onPress={() => navigator.push('sct/switch')}
      style={[styles.centred, { width: diameter, height: diameter }]}
    >
      {basic?.avatar ? (
        <Avatar size={size} imgUri={basic.avatar} />
      ) : (
        <View style={[styles.centred, styles.circle, isHome && styles.home]}>
          <Text
            allowFontScaling={false}
            style={[styles.letter, isHome && styles.homeLetter, { fontSize: letter }]}
          >
            {userNameAbbreviation(basic?.name ?? '')}
          </Text>
        </View>
      )}
    </Pressable>
  );
};

const hitSlop = { top: 8, left: 10, bottom: 8, right: 20 };

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  circle: { width: '100%', height: '100%', borderRadius: 100, backgroundColor: PURE_WHITE },
  home: { borderWidth: 1, borderColor: 'rgba(6, 8, 40, 0.2)', backgroundColor: '#9299a9' },
  letter: { ...fonts.medium, color: FONT_GRAY },
  homeLetter: {
    color: PURE_WHITE,
    textShadowColor: 'rgba(6, 8, 40, 0.2)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 1,
  },
});
