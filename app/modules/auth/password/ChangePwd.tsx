import { ownPhoneSelector } from '@/core/state/accountSelectors';
import { useAppSelector } from '@/core/state/store';
import { ProvePhone } from './ProvePhone';

export const ChangePwd = () => (
  <ProvePhone
    title="修改密码"
    phoneNumber={useAppSelector(ownPhoneSelector)}
    nationCode={useAppSelector(({ user }) => user.nationCode)}
    editable={false}
    type="changePwd"
  />
);
