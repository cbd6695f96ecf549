import { putUpdateNameAvatar } from '@/core/api/profile';
import { fetchUserInfo, saveUserInfo } from '@/core/api/profileActions';
import { stateStore } from '@/core/state/store';

/** Changes name or picture, which others see only after a review. */
export const updateAccount = async (change: { name: string } | { avatar: string }) => {
  const { dispatch } = stateStore;
  await putUpdateNameAvatar(change);
  // The change has been made, whatever becomes of the question how it stands.
  await dispatch(fetchUserInfo()).catch(() => {
    dispatch(
      saveUserInfo(
        'name' in change ? { auditingUserName: change.name } : { auditingAvatarUrl: change.avatar },
      ),
    );
  });
};
