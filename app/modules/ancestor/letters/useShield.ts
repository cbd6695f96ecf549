import { useEffect, useState } from 'react';
import { useSendOnce } from '@/components/forms/useSendOnce';
import { appConstants } from '@/core/constants';
import { alertService } from '@/core/overlays/alertService';
import { showFailure } from '@/core/overlays/showFailure';
import { toastService } from '@/core/overlays/toastService';
import { fetchShieldStatus, postShieldUser, unshieldedUser } from '../api/letters';

const { shieldUser } = appConstants.shieldStatus;
const module = 'clan_relation';

/** Whether the user and another account take letters from each other; nothing until that is known. */
export const useShield = (toUserId: string, name: string) => {
  const [shieldState, setShieldState] = useState<number>();
  useEffect(() => {
    fetchShieldStatus(toUserId, module).then(
      ({ data }) => setShieldState(data?.state),
      () => {},
    );
  }, [toUserId]);

  const change = useSendOnce(async (act: () => Promise<string | undefined>) => {
    try {
      const message = await act();
      if (message) toastService.show({ type: 'success', message });
    } catch (error) {
      showFailure(error, '操作失败，请稍后重试');
    }
  });

  const shield = () =>
    change(async () => {
      const { data } = await postShieldUser(toUserId, module);
      if (!data?.result) return undefined;
      setShieldState(shieldUser);
      return '屏蔽成功';
    });

  const unshield = () =>
    change(async () => {
      const { data } = await unshieldedUser(toUserId, module);
      setShieldState(data?.state);
      return '屏蔽已解除';
    });

  const isShielded = shieldState === shieldUser;
  return {
    isShielded,
    /** The entry of the menu. */
    entry: shieldState === undefined ? undefined : isShielded ? '解除屏蔽' : '屏蔽此人',
    toggle: () => {
      if (isShielded) return void unshield();
      alertService.alert('', `屏蔽后，你将不会收到 ${name} 的私信。`, [
        { text: '取消' },
        { text: '确认屏蔽', onPress: () => void shield() },
      ]);
    },
  };
};
