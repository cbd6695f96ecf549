/**
 * Brings a parsed reply into the form that screens have defaults for: a field without a value holds
 * `undefined`, a list none of its gaps. It changes the reply itself, which nobody else has seen yet.
 */
export const withoutNulls = <Reply>(reply: Reply): Reply => {
  if (Array.isArray(reply)) {
    let kept = 0;
    for (const item of reply) {
      if (item === null) continue;
      reply[kept] = withoutNulls(item);
      kept += 1;
    }
    reply.length = kept;
  } else if (typeof reply === 'object' && reply !== null) {
    const record = reply as Record<string, unknown>;
    for (const [name, value] of Object.entries(record)) {
      if (value === null) record[name] = undefined;
      else if (typeof value === 'object') withoutNulls(value);
    }
  }
  return reply;
};

/** For a text within a reply that holds a record of its own. */
export const parseText = (text: string) => withoutNulls(JSON.parse(text));
