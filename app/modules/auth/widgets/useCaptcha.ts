import { useEffect, useRef } from 'react';
import { toastService } from '@/core/overlays/toastService';
import { captchaEvents, showCaptcha } from '@/platform/captcha';

type Field = { current: (validate: string) => void };

let fields: Field[] = [];
let starter: Field | undefined;

/** Whoever started the captcha, also when it has gone since; else the field on top. */
const takeField = () => {
  const field = starter ?? fields.at(-1);
  starter = undefined;
  return field && fields.includes(field) ? field : undefined;
};

const warn = (message: string) => toastService.show({ type: 'warn', message });

const initFailed = () => takeField() && warn('验证码初始化失败，请重试');

captchaEvents.addListener('verifyCodeInitFailed', initFailed);
captchaEvents.addListener('verifyCodeNetError', () => {
  if (takeField()) warn('验证码请求失败，请重试');
});
captchaEvents.addListener('verifyCodeValidateFinish', ({ result, validate }) => {
  const field = takeField();
  if (String(result) !== 'false') field?.current(validate);
});

/** Gives the function that starts the captcha; only the field that started it learns that it passed. */
export const useCaptcha = (onPassed: (validate: string) => void) => {
  const field = useRef(onPassed);
  useEffect(() => {
    field.current = onPassed;
  });
  useEffect(() => {
    fields = [...fields, field];
    return () => {
      fields = fields.filter((other) => other !== field);
    };
  }, []);

  return () => {
    starter = field;
    try {
      showCaptcha();
    } catch {
      initFailed();
    }
  };
};
