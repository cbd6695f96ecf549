import { stateStore } from '@/core/state/store';
import { identityVerifyModal } from './identityVerifyModal';

interface Verification {
  token: string;
  name: string;
  idNumber: string;
}

export interface VerifyOptions {
  /** What the user is about to do. */
  scene?: string;
  onSuccess?: (result: { alreadyVerified: true } | Verification) => void;
  onFail?: (failure: { message: string }) => void;
  onCancel?: () => void;
}

export const isVerified = () => stateStore.getState().user.realNameVerified === true;

/** Whether the user is, or has now been, verified with the real name. Never rejects. */
export const ensureRealNameVerified = async ({
  scene,
  onSuccess,
  onFail,
  onCancel,
}: VerifyOptions = {}): Promise<boolean> => {
  if (isVerified()) {
    onSuccess?.({ alreadyVerified: true });
    return true;
  }
  return new Promise((resolve) => {
    identityVerifyModal.show({
      scene,
      onSuccess: (result) => {
        onSuccess?.(result);
        resolve(true);
      },
      onFail: (failure) => {
        onFail?.(failure);
        resolve(false);
      },
      onCancel: () => {
        onCancel?.();
        resolve(false);
      },
      onReplaced: () => resolve(false),
    });
  });
};
