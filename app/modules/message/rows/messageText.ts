import { toPlainText } from '@/core/utils';

/** The body of a message as a row shows it. */
export const messageText = (content = '') => {
  const text = toPlainText(content.replaceAll('&nbsp;', ''));
  return /^http.*kl_LetterImage$/i.test(text) ? '[图片]' : text;
};
