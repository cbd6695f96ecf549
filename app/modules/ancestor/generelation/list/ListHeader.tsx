import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { ACTION_BLUE, spacing, textStyles } from '@/components/tokens';
import { gotoToviraApp } from '../relativeSearch';

interface Props {
  avatar?: string;
  name: string;
  accountCompleteSubmit?: boolean;
}

/** The person whose relatives the list shows. */
export const ListHeader = ({ avatar, name, accountCompleteSubmit }: Props) => (
  <View style={styles.row}>
    <Avatar size="xlg" imgUri={avatar} name={name} />
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    {accountCompleteSubmit && (
      <Pressable accessibilityRole="link" hitSlop={12} onPress={gotoToviraApp}>
        <Text style={styles.link}>查看寻亲信息</Text>
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, minHeight: 93 },
  name: { ...textStyles.headline, flex: 1 },
  link: { ...textStyles.secondary, color: ACTION_BLUE },
});
