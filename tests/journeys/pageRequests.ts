import { journey } from './harness';

journey('A page has an order paid, a name verified and its notices shown', async (visit) => {
  const { page, press, see, seeScreen, fill, open } = visit;
  const inside = page.frameLocator('iframe[title="网页内容"]').last();
  // A closing sheet may still lie over the page.
  const ask = (name: string) =>
    inside.getByRole('button', { name, exact: true }).dispatchEvent('click');
  await visit.enter('13800000005');
  await open('buy/banner-webview', { webUri: '/demo/jsbridge' });

  await ask('去认证');
  await inside.getByText('未认证').waitFor();
  await press('立即去认证');
  await fill('请输入真实姓名', '林致和');
  await fill('请输入身份证号', '11010519491231002x');
  await press('下一步');
  await press('确认');
  await press('允许');
  await press('操作超时');
  await press('重新验证');
  await press('下一步');
  await press('核验通过');
  await press('完成');
  await inside.getByText('已认证').waitFor();

  await ask('证书和新卡片');
  await press('朋友圈');
  await press('发送成功');
  await see('分享成功');
  await press('关闭');
  await press('立即查看');
  await seeScreen('v2/report/gene-card/single-card-detail');
  await page.evaluate(() => (globalThis as any).klapp.navigator.pop());

  await ask('分享优惠券');
  await see('保存到相册');
  await press('取消');

  // What is being written for one person stays when another becomes current.
  await ask('先问一声');
  await ask('菜单加上分享');
  await press('更多');
  await press('切换检测人');
  await press('周子墨');
  await press('切换');
  await press('确认切换');
  await press('继续填写');
  await inside.getByText('已认证').waitFor();

  await ask('微信支付');
  await press('取消付款');
  await see('取消支付');
  await ask('支付宝支付');
  await press('付款成功');
  await inside.getByText('下单成功').waitFor();
  await page.waitForTimeout(500);
  await press('返回');
  await seeScreen('feed/home');
});
