import { journey, type Visit } from './harness';

/** Lets the service send a code, and types it in. */
const proveNumber = async ({ press, see, fill, gateway }: Visit, phone: string) => {
  await press('发送验证码');
  await press('验证通过');
  await see(/秒后可重发/);
  const sms = await fetch(`${gateway}/__control/sms?phone=${phone}`);
  const { code } = (await sms.json()) as { code: string };
  await fill('验证码', code);
};

const openSettings = async ({ open, seeScreen }: Visit) => {
  await open('usercenter/setting');
  await seeScreen('usercenter/setting');
};

journey(
  'A user chooses another name, password and phone number, and then logs out',
  async (visit) => {
    const { press, fill, see, seeScreen, logIn } = visit;
    const [phone, newPhone, password] = ['13800000004', '13900000004', 'quiet-river'];
    await press('同意');
    await press('手机登录');
    await logIn(phone);

    await press('更新设置');
    await fill('输入名字', '赌博');
    await press('下一步');
    await see('昵称包含敏感词汇，请重新填写');
    await fill('输入名字', '林小满');
    await press('下一步');
    await press('颜色7');
    await press('完成');
    await see('更新成功');

    await openSettings(visit);
    await press('账户与安全');
    await press('修改密码');
    await proveNumber(visit, phone);
    await press('下一步');
    await fill('新密码', '123456');
    await see('密码不能为连续数字');
    await fill('新密码', password);
    await press('完成');
    await see('修改密码成功');
    await seeScreen('usercenter/setting');

    await press('账户与安全');
    await press('手机号');
    await press('立即更改');
    await fill('新手机号', newPhone);
    await proveNumber(visit, newPhone);
    await press('提交');
    await press('使用新手机号登录');
    await seeScreen('auth/guide');

    await press('手机登录');
    await logIn(newPhone, password);
    await seeScreen('newuser/home');
    await openSettings(visit);
    await press('退出登录');
    await press('退出');
    await seeScreen('auth/guide');
  },
);
