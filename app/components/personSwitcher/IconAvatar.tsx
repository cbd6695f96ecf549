import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '../Avatar';
import { IconFont } from '../IconFont';
import { ACTION_BLUE, PURE_WHITE } from '../tokens';

interface Props {
  imgUri?: string;
  name?: string;
  /** Marks a person whom another user has shared. */
  isShare?: boolean;
  size?: ComponentProps<typeof Avatar>['size'];
}

export const IconAvatar = ({ imgUri, name, isShare = false, size = 'xs' }: Props) => (
  <View>
    <Avatar imgUri={imgUri} name={name} size={size} />
    {isShare && (
      <View accessible accessibilityLabel="来自分享" style={styles.mark}>
        <IconFont name="ic_26_share" size={11} color={PURE_WHITE} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    right: -2,
    bottom: -2,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 2,
    borderColor: PURE_WHITE,
    backgroundColor: ACTION_BLUE,
  },
});
