import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '../Avatar';
import { FONT_BLACK, fonts } from '../tokens';

export interface AvatarTextProps {
  avatarUrl?: string;
  name?: string;
  color?: string;
}

/** Says whose results the screen shows. */
export const AvatarText = ({ avatarUrl, name = '', color = FONT_BLACK }: AvatarTextProps) => (
  <View accessible accessibilityRole="header" accessibilityLabel={name} style={styles.row}>
    <Avatar imgUri={avatarUrl} name={name} size="xs" />
    <Text allowFontScaling={false} numberOfLines={1} style={[styles.name, { color }]}>
      {name}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  name: { ...fonts.semibold, flexShrink: 1, marginLeft: 5, fontSize: 16 },
});
