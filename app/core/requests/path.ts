import { nothingToFind } from './apiError';

/**
 * Writes the path of a request: `` path`/v1/report/${id}` ``. Every value becomes one encoded
 * segment, so that a typed or scanned text cannot lead anywhere else. Without a value, as after an
 * incomplete link, there is nothing to find, and the call fails as if the service had said so.
 */
export const path = (texts: TemplateStringsArray, ...values: (string | number)[]) =>
  texts.reduce((left, right, index) => {
    const value = String(values[index - 1] ?? '');
    if (value === '' || value === '.' || value === '..') {
      throw nothingToFind('no value for a path');
    }
    return left + encodeURIComponent(value) + right;
  });
