const forbiddenWords = ['官方', '管理员', '赌博', '代考', '办证'];

export const hasForbiddenWord = (text: string) =>
  forbiddenWords.some((word) => text.includes(word));
