import type { ApiError } from '@/core/types';

/** What to tell the user; a time-out and a broken reply bring no message of their own. */
export const failureText = (error: unknown) =>
  (error as ApiError).errorMsg || '请求失败，请稍后重试';
