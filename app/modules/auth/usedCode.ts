import { alertService } from '@/core/overlays/alertService';
import { showFailure } from '@/core/overlays/showFailure';
import { hasNoAnswer, toApiError } from '@/core/requests/apiError';
import type { RouteKey } from '@/core/routes';
import { navigator } from '@/navigation/navigator';

interface Way {
  title: string;
  message: string;
  text?: string;
  onPress?: () => void;
}

const codeScreens: string[] = [
  'auth/login',
  'auth/register',
  'auth/find-pwd',
  'usercenter/account-safe/change-password',
] satisfies RouteKey[];

const returnToCode = () => {
  const stack = navigator.getCurrentRouteStack();
  const { key } = stack.findLast(({ routeName }) => codeScreens.includes(routeName)) ?? {};
  if (key) navigator.popToRoute(key);
  else navigator.resetToLoginGuide();
};

/**
 * For steps that use up an SMS code which the service has accepted a moment before. When no answer
 * comes, the step may have been taken: says so and leads on. A refusal is told as it stands, with the
 * way to a new code: only the service knows whether it means the old one.
 */
export const explainUsedCode = (
  failure: unknown,
  words: string,
  { title, message, text = '去登录', onPress = navigator.resetToLoginGuide }: Way,
  renew = returnToCode,
) => {
  const error = toApiError(failure);
  if (hasNoAnswer(error)) alertService.alert(title, message, [{ text, onPress }]);
  else if (!error.errorMsg) showFailure(error, words);
  else {
    alertService.alert(error.errorMsg, '', [
      { text: '知道了', isCancel: true },
      { text: '重新获取验证码', onPress: renew },
    ]);
  }
};
