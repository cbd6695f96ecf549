import { Hono } from 'hono';
import { products } from '../data/products';
import { webPage } from './page';

const row = (left: string, right: string, note: string) =>
  `<div style="margin:12px 0;padding:16px;border-radius:12px;background:#f3f3f5">
    <div style="display:flex;justify-content:space-between;gap:12px;color:#28282a"><b style="font-weight:600">${left}</b><span style="white-space:nowrap">${right}</span></div>
    <small>${note}</small></div>`;

const orders = [
  row(products.tumor.name, '¥1,299', '已发货 · 采样盒预计明天送达'),
  row(products.expansion.name, '¥299', '已完成 · 使用已保存的样本'),
  row(products.genetic.name, '¥999', '已完成'),
];

const coupons = [
  row('100 元优惠券', '满 500 可用', '为家人选购检测时可用，2027 年 3 月 31 日前有效'),
  row('50 元优惠券', '满 299 可用', '仅限升级包，2027 年 1 月 31 日前有效'),
];

const movements = [
  row('返现到账', '+¥88.00', '邀请家人完成检测'),
  row('购买抵扣', '−¥50.00', products.expansion.name),
  row('返现到账', '+¥90.50', '周年活动'),
];

/** What an account has bought and owns. The pages only know the kit that is current in the app. */
export const accountPages = new Hono();

const add = (path: string, title: string, rows: string[], empty: string) =>
  accountPages.get(path, (c) => {
    const barcode = c.req.query('app_barcode') ?? '';
    const hasBought = barcode && !barcode.startsWith('190-');
    return c.html(webPage(title, hasBought ? rows.join('') : `<p>${empty}</p>`));
  });

add('/user/orders', '我的订单', orders, '还没有订单。在「购买」里可以看看适合你的检测。');
add('/user/coupon', '优惠券', coupons, '还没有优惠券。');
add('/webview/balance', '余额', movements, '还没有余额。邀请家人完成检测后，返现会到这里。');
