import { useState } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';

interface Props extends Omit<RefreshControlProps, 'refreshing' | 'onRefresh'> {
  /** Resolves when the new content is there. */
  onRefresh: () => Promise<unknown>;
}

/** For the `refreshControl` of a list, which hands it the further properties. */
export const PullToRefresh = ({ onRefresh, ...others }: Props) => {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = async () => {
    setIsRefreshing(true);
    await onRefresh();
    setIsRefreshing(false);
  };
  return (
    <RefreshControl
      title="加载中..."
      {...others}
      refreshing={isRefreshing}
      onRefresh={isRefreshing ? undefined : refresh}
    />
  );
};
