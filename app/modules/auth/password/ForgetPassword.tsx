import type { NationCode } from '@/core/api/login';
import { ProvePhone } from './ProvePhone';

interface Props {
  phoneNumber?: string;
  nationCode?: NationCode;
}

export const ForgetPassword = ({ phoneNumber = '', nationCode }: Props) => (
  <ProvePhone title="忘记密码" phoneNumber={phoneNumber} nationCode={nationCode} />
);
