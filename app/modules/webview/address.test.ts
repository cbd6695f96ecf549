import { environment } from '@/core/environment';
import { reportUrl, setUrl } from './address';

test.each<[string | undefined, string | undefined, string]>([
  [undefined, undefined, ''],
  [environment.webUrl, undefined, 'SITE/?app_barcode=B1'],
  [`${environment.webUrl}?a=1`, undefined, 'SITE/?app_barcode=B1&a=1'],
  ['/user/coupon', undefined, 'SITE/user/coupon?app_barcode=B1'],
  ['user/coupon?a=1#part', undefined, 'SITE/user/coupon?app_barcode=B1&a=1'],
  [
    'https://other.example/p?k=1&app_barcode=Z',
    'D2',
    'https://other.example/p?app_barcode=Z&k=1&detection_barcode=D2',
  ],
  ['/p?detection_barcode=D1&k=', 'D2', 'SITE/p?app_barcode=B1&detection_barcode=D2&k='],
  [
    '/p?name=%E5%A5%BD%26B %231 100%25&k=a%2Bb%3D%3D',
    undefined,
    'SITE/p?app_barcode=B1&name=好%26B %231 100%25&k=a%2Bb%3D%3D',
  ],
  ['/p?off=50%&name=%E5%A5%BD%26B', undefined, 'SITE/p?app_barcode=B1&off=50%&name=好%26B'],
  ['javascript:alert(1)', undefined, 'SITE/javascript:alert(1)?app_barcode=B1'],
])('address of %s', (address, detectionBarcode, full) => {
  expect(setUrl(address, 'B1', detectionBarcode)).toBe(full.replace('SITE', environment.webUrl));
});

test('a report item is one encoded segment below its module', () => {
  expect(reportUrl('drug', 77)).toBe('/report/drug/detail/77');
  expect(reportUrl('trait', '../../user?a=')).toBe('/report/traits/detail/..%2F..%2Fuser%3Fa%3D');
  expect([reportUrl(), reportUrl('toString', '1')]).toEqual(['', '']);
  expect(() => reportUrl('drug', '..')).toThrow();
});
