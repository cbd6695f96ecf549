/**
 * Writes the path of a request: `` path`/v1/report/${id}` ``. Every value becomes one encoded
 * segment, so that a typed or scanned text cannot lead anywhere else.
 */
export const path = (texts: TemplateStringsArray, ...values: (string | number)[]) =>
  texts.reduce((left, right, index) => {
    const value = String(values[index - 1] ?? '');
    if (value === '' || value === '.' || value === '..') {
      throw new Error(`请求路径参数无效: "${value}"`);
    }
    return left + encodeURIComponent(value) + right;
  });
