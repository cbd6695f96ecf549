import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { alertService } from '@/core/overlays/alertService';
import { getOverlays } from '@/core/overlays/overlays';
import { useCloseScreen } from '@/navigation/useCloseScreen';

const words = { message: '编辑内容尚未保存，是否继续编辑', leave: '放弃', stay: '继续编辑' };

/**
 * Asks before the user's way back, by whatever button, key or swipe, throws unsaved changes away. All
 * other moves pass: an ended session must not wait for an answer.
 */
export const useAskBeforeLeaving = (hasChanges: boolean, { message, leave, stay } = words) => {
  const screen = useContext(NavigationContext);
  const close = useCloseScreen();
  useEffect(() => {
    if (!hasChanges) return;
    let question: number | undefined;
    const stop = screen?.addListener('beforeRemove', (event) => {
      const { type } = event.data.action;
      if (type !== 'POP' && type !== 'GO_BACK') return;
      event.preventDefault();
      alertService.alert('温馨提示', message, [
        { text: leave, onPress: close },
        { text: stay, isCancel: true },
      ]);
      question = getOverlays().at(-1)?.id;
    });
    return () => {
      stop?.();
      // A notification can lead elsewhere before the answer.
      if (getOverlays().some(({ id }) => id === question)) alertService.destroy();
    };
  }, [screen, hasChanges, close, message, leave, stay]);
};
