import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/core/state/store';

/** The account as its owner sees it: with the name and the picture that still wait for review. */
export const useAccount = () =>
  useAppSelector(
    ({ user: { userName, avatarUrl, auditingUserName, auditingAvatarUrl } }) => ({
      name: auditingUserName || userName || '',
      avatar: auditingAvatarUrl || avatarUrl || '',
      isNameAuditing: !!auditingUserName,
      isAvatarAuditing: !!auditingAvatarUrl,
    }),
    shallowEqual,
  );
