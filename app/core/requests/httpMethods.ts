import type { ApiReply } from '@/core/types';
import type { Method } from './transport';

/** What a client offers. Every call resolves with the whole envelope. */
export interface HttpMethods<Options> {
  get<T = any>(url: string, options?: Options): Promise<ApiReply<T>>;
  post<T = any>(url: string, data?: unknown, options?: Options): Promise<ApiReply<T>>;
  put<T = any>(url: string, data?: unknown, options?: Options): Promise<ApiReply<T>>;
  /** The one method that takes its body among the options. */
  delete<T = any>(url: string, options?: Options & { data?: unknown }): Promise<ApiReply<T>>;
}

export const createMethods = <Options>(
  call: (method: Method, url: string, data?: unknown, options?: Options) => Promise<any>,
): HttpMethods<Options> => ({
  get: (url, options) => call('GET', url, undefined, options),
  post: (url, data, options) => call('POST', url, data, options),
  put: (url, data, options) => call('PUT', url, data, options),
  delete: (url, options) => call('DELETE', url, options?.data, options),
});
