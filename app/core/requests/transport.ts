export type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

interface WireRequest {
  method: Method;
  url: string;
  headers: Record<string, string>;
  body?: string;
  /** Milliseconds until the request is given up. */
  timeout: number;
}

export interface WireReply {
  status: number;
  /** The parsed JSON, or the text when it is none. */
  body: any;
}

export class TimeoutError extends Error {}

const parse = (text: string) => {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

/** Sends one request as it stands. Any reply resolves, whatever its status. */
export const transmit = async ({ url, timeout, ...init }: WireRequest): Promise<WireReply> => {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timedOut = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(new TimeoutError(`No reply within ${timeout} ms`));
      controller.abort();
    }, timeout);
  });
  const exchange = async () => {
    const response = await fetch(url, { ...init, signal: controller.signal });
    return { status: response.status, body: parse(await response.text()) };
  };

  try {
    return await Promise.race([exchange(), timedOut]);
  } finally {
    clearTimeout(timer);
  }
};
