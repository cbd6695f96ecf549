import type { Method } from './transport';

export interface FakeRequest {
  method: Method;
  url: URL;
  headers: Record<string, string>;
  body?: string;
}

interface Answer {
  status?: number;
  /** A text goes as it is. */
  body?: unknown;
}

/** Takes the network's place in a test: notes what is sent and answers with `answer`. */
export const fakeService = () => {
  const service = {
    requests: [] as FakeRequest[],
    answer: (_request: FakeRequest): Answer | Promise<Answer> => ({ body: { code: 0, data: {} } }),
    get last() {
      return service.requests[service.requests.length - 1];
    },
  };
  globalThis.fetch = (async (url: string, init: any) => {
    const request = { ...init, url: new URL(url) };
    service.requests.push(request);
    const { status = 200, body } = await service.answer(request);
    const text = typeof body === 'string' ? body : JSON.stringify(body);
    return { status, ok: status < 300, text: async () => text, json: async () => JSON.parse(text) };
  }) as typeof fetch;
  return service;
};
