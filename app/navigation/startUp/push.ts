import { loadPush } from '@/core/push';
import { registerSession } from '@/core/session';
import { authorizePushService } from '@/platform/pushService';

/** Allows or forbids the push service; iOS, which asks the user itself, takes no notice. */
export const setJPushAuth = authorizePushService;

/** Keeps the service informed of where and whether this installation can be notified. */
export const putPushInfo = async (): Promise<void> => {
  const push = await loadPush();
  push?.putIsOpenNotify();
  push?.putRegistrationID();
};

registerSession({ putPushInfo });
