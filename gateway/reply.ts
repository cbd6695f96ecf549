/** Thrown by a handler to refuse a request as the service does. */
export class Refusal extends Error {
  constructor(
    readonly code: number,
    message: string,
    readonly status = statusOf(code),
  ) {
    super(message);
  }
}

/** The app reacts to whole classes of codes only under an error status. */
const statusOf = (code: number) => {
  if (code >= 1000 && code < 1100) return 401;
  if (code >= 1100 && code < 1200) return 403;
  if (code === 4010) return 404;
  if (code === 5599) return 503;
  return code >= 5000 && code < 5100 ? 500 : 400;
};

export const ok = (data: unknown) => ({ code: 0, data: data ?? null, message: '' });

export const fail = (code: number, message: string, status?: number): never => {
  throw new Refusal(code, message, status);
};

/** One page of a list, the first being 0. Without a page the whole list is answered. */
export const page = <T>(list: T[], { page, size }: { page?: string; size?: string }) => {
  if (page === undefined && size === undefined) return { list, count: list.length };
  const [number, length] = [Number(page ?? 0), Number(size ?? 20)];
  if (!(Number.isInteger(number) && number >= 0 && Number.isInteger(length) && length > 0)) {
    fail(4006, '分页参数错误');
  }
  return { list: list.slice(number * length, (number + 1) * length), count: list.length };
};

interface Kinds {
  string: string;
  /** Numbers may arrive as text, as in a query. */
  number: number;
  boolean: boolean;
  list: any[];
  object: Record<string, any>;
}
type Kind = keyof Kinds;
type Value<K extends string> = K extends `${infer Base extends Kind}?`
  ? Kinds[Base] | undefined
  : K extends Kind
    ? Kinds[K]
    : never;

const read: Record<Kind, (value: unknown) => unknown> = {
  string: (value) => (typeof value === 'string' ? value : undefined),
  number: (value) =>
    value !== '' && ['string', 'number'].includes(typeof value) && Number.isFinite(Number(value))
      ? Number(value)
      : undefined,
  boolean: (value) => (typeof value === 'boolean' ? value : undefined),
  list: (value) => (Array.isArray(value) ? value : undefined),
  object: (value) =>
    value && typeof value === 'object' && !Array.isArray(value) ? value : undefined,
};

/**
 * The named fields of a query or a body. A kind with "?" may be absent or null; a required text must
 * not be empty. Anything else is refused, so that a slip of the app shows at once.
 */
export const fields = <F extends Record<string, Kind | `${Kind}?`>>(source: unknown, form: F) => {
  const record = (read.object(source) ?? {}) as Record<string, unknown>;
  const entries = Object.entries(form).map(([name, kind]) => {
    const optional = kind.endsWith('?');
    const given = record[name] ?? undefined;
    const value = given === undefined ? undefined : read[kind.replace('?', '') as Kind](given);
    const missing = given === undefined || (given === '' && kind === 'string');
    if (missing ? !optional : value === undefined) fail(4006, `参数错误：${name}`);
    return [name, value];
  });
  return Object.fromEntries(entries) as { [N in keyof F]: Value<F[N]> };
};
