import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { IconFont } from '@/components/IconFont';
import { ARROW_GREY, LINE, spacing, textStyles } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';

interface Props {
  avatar?: string;
  name?: string;
  handlePress: () => void;
}

/** The person's picture and name. A press opens the personal data. */
export const PersonInfo = ({ avatar, name = '', handlePress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`${name}，个人信息`}
    onPress={handlePress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Avatar imgUri={avatar} name={name} size="xlg" />
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    <View style={styles.more}>
      <Text style={textStyles.secondary}>个人信息</Text>
      <IconFont name="ic_20_arrow" size={20} color={ARROW_GREY} />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    height: 94,
    borderBottomWidth: screenMetrics.onePt,
    borderBottomColor: LINE,
  },
  pressed: { opacity: 0.6 },
  name: { ...textStyles.headline, flex: 1 },
  // The arrow is narrower than its box.
  more: { flexDirection: 'row', alignItems: 'center', marginRight: -6 },
});
