import { Text } from 'react-native';
import { TextPage } from '@/components/TextPage';
import { textStyles } from '@/components/tokens';
import { ViewerRights } from './ShareScope';

/** What one may do with a person whom another user shares. */
export const ShareSctDetail = () => (
  <TextPage title="权限范围">
    <Text style={textStyles.cardTitle}>查看者权限</Text>
    <ViewerRights />
  </TextPage>
);

const steps = [
  '打开家人手机中的 Kelpa App。',
  '前往 我的 > 管理检测人 > 点击检测人 > 点击分享检测结果，即可获取家人的检测人分享二维码。',
  '最后，拿起你的手机完成扫码。',
];

/** How to get the code that adds a relative to the family tree. */
export const GetFamilyQrPrompt = () => (
  <TextPage title="如何获取家人二维码">
    {steps.map((step) => (
      <Text key={step} style={textStyles.body}>
        {step}
      </Text>
    ))}
  </TextPage>
);
