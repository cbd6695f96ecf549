import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { FullButton } from '@/components/FullButton';
import { DialogWindow } from '@/components/overlays/DialogWindow';
import { TipsCard } from '@/components/overlays/TipsCard';
import { ACTION_BLUE, FONT_BLACK, fonts, ICON_GREY } from '@/components/tokens';
import { rootLayer } from '@/core/overlays/rootLayer';
import { navigator } from '@/navigation/navigator';

const title = '用户协议变更';
const intro = 'Kelpa样本管理协议，已于2020年5月11日变更，将于5月12日生效，具体变更内容如下：';
const changes = [
  '1. 用户样本管理的授权文件，更名为《样本管理授权书》;',
  '2. 更新了样本的存放方法及销毁处置方式;',
  '3. 增加棉签拭子采集样本暂不可进行样本长期管理的说明。',
];

interface Props {
  onAgree: () => void;
  onOpen: () => void;
}

const Tip = ({ onAgree, onOpen }: Props) => (
  // The back key leaves it open: only the two ways below close it.
  <DialogWindow visible label={title} onRequestClose={() => {}}>
    <TipsCard>
      <ScrollView bounces={false} style={styles.scroll} contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.text}>{intro}</Text>
        <View style={styles.changes}>
          {changes.map((change) => (
            <Text key={change} style={styles.text}>
              {change}
            </Text>
          ))}
        </View>
        <Text accessibilityRole="link" onPress={onOpen} style={styles.link}>
          前往查看协议
        </Text>
      </ScrollView>
      <View style={styles.button}>
        <FullButton handlePress={onAgree}>同 意</FullButton>
      </View>
    </TipsCard>
  </DialogWindow>
);

let panel: ReturnType<typeof rootLayer.mount> | undefined;

/** Tells of the changed sample agreement. Opening the agreement counts as consent, too. */
export const ModalTip = {
  show({ handlePress }: { handlePress: () => void }) {
    panel?.destroy();
    const shown = rootLayer.mount(null);
    const agree = () => {
      handlePress();
      shown.destroy();
    };
    shown.update(
      <Tip
        onAgree={agree}
        onOpen={() => {
          agree();
          navigator.push('usercenter/authorize', { hideBtn: true });
        }}
      />,
    );
    panel = shown;
  },
};

const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 12, padding: 20 },
  title: { ...fonts.semibold, fontSize: 17, color: FONT_BLACK, textAlign: 'center' },
  changes: { gap: 4 },
  text: { ...fonts.regular, fontSize: 13, lineHeight: 21, color: ICON_GREY },
  link: { ...fonts.regular, alignSelf: 'flex-start', fontSize: 13, color: ACTION_BLUE },
  button: { padding: 20, paddingTop: 0 },
});
