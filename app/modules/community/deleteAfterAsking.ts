import { alertService } from '@/core/overlays/alertService';
import { modalLoading } from '@/core/overlays/modalLoading';
import { showFailure } from '@/core/overlays/showFailure';
import { toastService } from '@/core/overlays/toastService';

interface Deletion {
  /** What goes with it. */
  message: string;
  send: () => Promise<unknown>;
  onDeleted?: () => void;
}

const askText = '确定删除？';

/** Deletes what the user has written, once that is confirmed. */
export const deleteAfterAsking = ({ message, send, onDeleted }: Deletion) => {
  const remove = async () => {
    try {
      await modalLoading.during(send);
    } catch (error) {
      showFailure(error, '删除失败，请稍后重试', 'warn');
      return;
    }
    toastService.show({ type: 'success', message: '删除成功' });
    onDeleted?.();
  };
  alertService.alert(askText, message, [
    { text: '取消', isCancel: true },
    { text: '确定', onPress: remove },
  ]);
};
