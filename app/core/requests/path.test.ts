import { path } from './path';

test.each([
  ['K2-019', '/v1/report/K2-019/items'],
  ['../user?a=1#b', '/v1/report/..%2Fuser%3Fa%3D1%23b/items'],
  ['%2e%2e', '/v1/report/%252e%252e/items'],
  ['条码', '/v1/report/%E6%9D%A1%E7%A0%81/items'],
  [15, '/v1/report/15/items'],
])('makes %s one segment', (value, expected) => {
  expect(path`/v1/report/${value}/items`).toBe(expected);
});

test.each(['', '.', '..', undefined as any, null as any])('refuses %p', (value) => {
  expect(() => path`/v1/report/${value}`).toThrow();
});
