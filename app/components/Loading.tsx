import { Platform, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Blur } from './Blur';
import { MultiColorIcon } from './MultiColorIcon';
import { Spin } from './Spin';
import { fonts, radii, WARM_GREY } from './tokens';

interface Props {
  size?: 'sm' | 'md' | 'lg';
  type?: 'normal' | 'emphasis' | 'general';
  text?: string;
  isBlur?: boolean;
  blurStyle?: StyleProp<ViewStyle>;
  loadingStyle?: StyleProp<ViewStyle>;
}

const greyIcons = {
  sm: { name: 'ic_24_loading_gray', size: 24 },
  md: { name: 'ic_28_loading_gray', size: 28 },
  lg: { name: 'ic_42_loading_gray', size: 42 },
} as const;
const icons = {
  normal: { name: 'ic_24_loading_blue', size: 24 },
  emphasis: { name: 'ic_24_loading_white', size: 24 },
} as const;

export const Loading = ({
  size = 'sm',
  type = 'general',
  text = '',
  isBlur = true,
  blurStyle,
  loadingStyle,
}: Props) => {
  const style = [
    size === 'lg' ? styles.box : styles.filling,
    loadingStyle,
    isBlur ? styles.blurred : styles.clear,
    blurStyle,
  ];
  const content = (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={text || '加载中'}
      style={styles.content}
    >
      <Spin>
        <MultiColorIcon {...(type === 'general' ? greyIcons[size] : icons[type])} />
      </Spin>
      {!!text && (
        <Text allowFontScaling={false} style={styles.text}>
          {text}
        </Text>
      )}
    </View>
  );
  return isBlur ? (
    <Blur blurType="xlight" style={style}>
      {content}
    </Blur>
  ) : (
    <View style={style}>{content}</View>
  );
};

const styles = StyleSheet.create({
  box: {
    minWidth: 82,
    minHeight: 82,
    maxWidth: 240,
    padding: 8,
    borderRadius: radii.card,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  filling: { flex: 1, alignItems: 'center' },
  blurred: {
    backgroundColor: Platform.OS === 'ios' ? 'rgba(236, 236, 240, 0.8)' : 'rgb(239, 239, 242)',
  },
  clear: { backgroundColor: 'transparent' },
  content: { alignItems: 'center' },
  text: { ...fonts.regular, marginTop: 5, fontSize: 12, color: WARM_GREY, textAlign: 'center' },
});
