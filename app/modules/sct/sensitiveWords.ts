import { checkHasSensitiveWord } from '@/core/api/content';

/** What is wrong with a text that other users will read. */
export const findSensitiveWord = async (text: string) => {
  const { success } = (await checkHasSensitiveWord(text)).data;
  return success === false ? '包含敏感词汇，请重新填写' : undefined;
};
