import { StyleSheet, Text } from 'react-native';
import { TextPage } from '@/components/TextPage';
import { fonts, textStyles } from '@/components/tokens';

/** How relatives come onto the family tree. */
export const CreateGuide = () => (
  <TextPage title="如何开始遗传对比">
    <Text style={textStyles.cardTitle}>
      如果你和你的家人都已完成基因检测，那就可以开启遗传对比功能啦。
    </Text>
    <Text style={textStyles.body}>
      如果你和家人都绑定在当前帐号下，那么你只需要在「遗传对比」页，点击 +
      ，选择一个你需要添加家人即可。
    </Text>
    <Text style={textStyles.body}>
      <Text style={styles.strong}>如果你和家人未绑定在同一帐号下</Text>
      ，那么你可以通过「分享检测结果」功能来完成遗传对比的添加。
    </Text>
    <Text style={textStyles.body}>
      首先，你需要获取对方的二维码，打开对方手机中的 Kelpa App，前往 我的 &gt; 管理检测人 &gt;
      点击检测人 &gt; 点击分享检测结果。
    </Text>
    <Text style={textStyles.body}>
      然后再打开你自己的 Kelpa App，前往遗传对比，点击 +
      ，点击「扫码添加家人」，扫描对方二维码即可完成添加。
    </Text>
  </TextPage>
);

const styles = StyleSheet.create({ strong: fonts.semibold });
