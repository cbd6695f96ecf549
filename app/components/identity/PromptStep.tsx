import { StyleSheet, Text } from 'react-native';
import { ACTION_BLUE, FONT_LIGHT_BLACK, fonts, PAGE_GROUND, radii } from '../tokens';
import { StepPage } from './StepPage';

interface Props {
  scene?: string;
  onStart: () => void;
  onCancel: () => void;
}

/** Says why the name is asked for. */
export const PromptStep = ({ scene, onStart, onCancel }: Props) => (
  <StepPage
    title="网络实名制"
    subtitle="期待与您共建健康、文明、合规的社区"
    buttons={[
      { text: '先去逛逛', onPress: onCancel, isPlain: true },
      { text: '立即去认证', onPress: onStart },
    ]}
  >
    <Text style={styles.notice}>
      尊敬的用户，根据国家关于互联网跟帖评论、论坛和网络社区安全合规要求，在
      {scene ? <Text style={styles.scene}>「{scene}」</Text> : '互动操作'}
      前需要您进行实名认证。
      {'\n\n'}
      本措施核心在于阻断恶意谩骂、骚扰他人等违法行为，切实净化社区氛围。我们承诺您的认证数据仅用作国家安全合规校验，不会对任何第三方或在内容页公开展示。
    </Text>
  </StepPage>
);

const styles = StyleSheet.create({
  notice: {
    ...fonts.regular,
    marginTop: 16,
    padding: 16,
    borderRadius: radii.button,
    overflow: 'hidden',
    backgroundColor: PAGE_GROUND,
    fontSize: 14,
    lineHeight: 22,
    color: FONT_LIGHT_BLACK,
  },
  scene: { ...fonts.semibold, color: ACTION_BLUE },
});
