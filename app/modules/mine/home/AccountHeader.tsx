import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { IconFont } from '@/components/IconFont';
import { ARROW_GREY, spacing, textStyles } from '@/components/tokens';
import { navigator } from '@/navigation/navigator';
import { AuditingBadge } from '../AuditingBadge';
import { useAccount } from '../account/useAccount';

/** The account's picture and name. */
export const AccountHeader = () => {
  const { name, avatar, isNameAuditing, isAvatarAuditing } = useAccount();
  if (!name && !avatar) return null;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`账户信息，${name}`}
      onPress={() => navigator.push('usercenter/userinfo/general')}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Avatar size="xlg" imgUri={avatar} name={name} isAuditing={isAvatarAuditing} />
      <View style={styles.name}>
        <Text numberOfLines={2} style={styles.text}>
          {name}
        </Text>
        {isNameAuditing && <AuditingBadge />}
      </View>
      <IconFont name="ic_20_arrow" size={20} color={ARROW_GREY} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingRight: spacing.sm },
  pressed: { opacity: 0.4 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  text: { ...textStyles.headline, flexShrink: 1 },
});
