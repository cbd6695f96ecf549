import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { ACTION_BLUE, FONT_BLACK, fonts, PAGE_GROUND, PURE_WHITE } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';

const GAP = 15;
const GRID = screenMetrics.window.width - 48;
const SIDE = (GRID - GAP) / 2;

interface Props {
  id?: string;
  name?: string;
  image?: string | number;
  checked: boolean;
  role: 'radio' | 'checkbox';
  onChange: (id?: string) => void;
}

/** A picture to choose, with its name below. */
export const ImagesChoice = ({ id, name, image, checked, role, onChange }: Props) => (
  <Pressable
    accessibilityRole={role}
    accessibilityLabel={name || '图片'}
    aria-checked={checked}
    onPress={() => onChange(id)}
    style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
  >
    <View>
      <Image source={typeof image === 'number' ? image : { uri: image }} style={styles.picture} />
      {checked && (
        <View style={styles.mark}>
          <IconFont name="ic_20_check_small" size={16} color={PURE_WHITE} />
        </View>
      )}
    </View>
    {!!name && <Text style={styles.name}>{name}</Text>}
  </Pressable>
);

/** Lays pictures out in two columns. */
export const imagesGrid = {
  width: GRID,
  alignSelf: 'center',
  flexDirection: 'row',
  flexWrap: 'wrap',
  columnGap: GAP,
} as const;

const styles = StyleSheet.create({
  cell: { width: SIDE, marginTop: GAP },
  pressed: { opacity: 0.7 },
  picture: { width: SIDE, height: SIDE, borderRadius: 5, backgroundColor: PAGE_GROUND },
  mark: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: PURE_WHITE,
    borderRadius: 11,
    backgroundColor: ACTION_BLUE,
  },
  name: { ...fonts.regular, marginTop: 8, fontSize: 14, color: FONT_BLACK, textAlign: 'center' },
});
