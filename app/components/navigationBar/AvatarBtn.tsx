import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';
import { Avatar } from '../Avatar';

export interface AvatarBtnProps {
  avatarUrl?: string;
  name?: string;
  size?: ComponentProps<typeof Avatar>['size'];
  onPress?: () => void;
}

export const AvatarBtn = ({ avatarUrl, name, size = 'sm', onPress }: AvatarBtnProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={name || '头像'}
    hitSlop={8}
    onPress={() => onPress?.()}
  >
    <Avatar imgUri={avatarUrl} name={name} size={size} />
  </Pressable>
);
