import { Platform, StyleSheet, Text, View } from 'react-native';
import type { ToastType } from '@/core/overlays/overlays';
import { Blur } from '../Blur';
import { IconFont } from '../IconFont';
import { fonts, ICON_GREY, radii } from '../tokens';
import { Fade } from './Fade';

interface Props {
  message: string;
  type: ToastType;
  visible: boolean;
}

const icons: Partial<Record<string, string>> = {
  success: 'ic_26_checked_circle',
  error: 'ic_26_excalmatory_circle',
  warn: 'ic_26_alert',
};

export const ToastModal = ({ message, type, visible }: Props) => {
  const icon = icons[type];
  return (
    <Fade visible={visible} style={[StyleSheet.absoluteFill, styles.screen]}>
      <View style={styles.shadow}>
        <Blur blurType="xlight" style={styles.box} wrapperStyle={styles.content}>
          {icon && <IconFont name={icon} size={26} color={ICON_GREY} />}
          <Text testID="toast" style={styles.message}>
            {message}
          </Text>
        </Blur>
      </View>
    </Fade>
  );
};

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center' },
  shadow: { borderRadius: radii.card, boxShadow: '0 4px 24px rgba(6, 8, 40, 0.12)' },
  box: {
    minWidth: 160,
    maxWidth: 280,
    minHeight: 98,
    borderRadius: radii.card,
    overflow: 'hidden',
    justifyContent: 'center',
    backgroundColor: Platform.OS === 'ios' ? 'rgba(236, 236, 240, 0.8)' : 'rgb(239, 239, 242)',
  },
  content: { alignItems: 'center', paddingHorizontal: 20, paddingVertical: 16 },
  message: {
    ...fonts.regular,
    marginTop: 10,
    fontSize: 15,
    lineHeight: 24,
    color: ICON_GREY,
    textAlign: 'center',
  },
});
