import {
  Image,
  Keyboard,
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import type { TipsContent } from '@/core/overlays/overlays';
import { screenMetrics } from '@/core/screenMetrics';
import { dlParse } from '@/navigation/deepLinks';
import { Blur } from '../Blur';
import { IconFont } from '../IconFont';
import { ACTION_BLUE, fonts, ICON_GREY, LINE } from '../tokens';
import { DialogWindow } from './DialogWindow';

interface Props extends TipsContent {
  visible?: boolean;
}

export const GuideTipsPage = ({
  image,
  imageHeight,
  title,
  message,
  textAlign = 'center',
  titleColor,
  messageColor,
  backgroundColor,
  linkData,
  btnList,
  showClose = true,
  footerComponent,
  handlePress,
  handleClose,
  destroy,
  visible = true,
}: Props) => {
  const openLink = () => {
    const source = linkData?.source;
    if (!source?.dlUrl) return;
    destroy();
    dlParse(source.dlUrl, source.body);
  };

  const content = (
    <>
      <ScrollView bounces={false} style={styles.scroll}>
        {!!image && (
          <Image
            accessible={false}
            source={typeof image === 'string' ? { uri: image } : image}
            style={[styles.picture, { height: imageHeight }]}
          />
        )}
        <View style={styles.texts}>
          {!!title && (
            <Text
              accessibilityRole="header"
              style={[styles.title, !!titleColor && { color: titleColor }]}
            >
              {title}
            </Text>
          )}
          {!!message && (
            <Text
              style={[styles.message, { textAlign }, !!messageColor && { color: messageColor }]}
            >
              {message}
            </Text>
          )}
          {!!linkData?.text && (
            <Text
              accessibilityRole="link"
              onPress={openLink}
              style={[styles.link, { textAlign }, !!linkData.color && { color: linkData.color }]}
            >
              {linkData.text}
            </Text>
          )}
        </View>
      </ScrollView>
      {!!btnList?.length && (
        <View style={[styles.buttons, !image && styles.ruled]}>
          {btnList.map(({ text, color, dlUrl, body }, index) => (
            <Pressable
              key={index}
              accessibilityRole="button"
              onPress={() => handlePress?.(dlUrl, body)}
              style={({ pressed }) => [
                styles.button,
                index > 0 && styles.divided,
                pressed && styles.pressed,
              ]}
            >
              <Text
                style={[
                  styles.label,
                  index === btnList.length - 1 && fonts.medium,
                  !!color && { color },
                ]}
              >
                {text}
              </Text>
            </Pressable>
          ))}
        </View>
      )}
      {footerComponent}
    </>
  );

  return (
    <DialogWindow
      visible={visible}
      label={title}
      onRequestClose={() => {
        if (showClose) handleClose();
      }}
    >
      <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={styles.screen}>
        <View accessibilityRole="alert" accessibilityViewIsModal style={styles.frame}>
          {backgroundColor ? (
            <View style={[styles.card, { backgroundColor }]}>{content}</View>
          ) : (
            <Blur
              blurType="xlight"
              blurAmount={90}
              style={[styles.card, styles.blurred]}
              wrapperStyle={styles.wrapper}
            >
              {content}
            </Blur>
          )}
          {showClose && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="关闭"
              hitSlop={8}
              onPress={handleClose}
              style={styles.close}
            >
              <IconFont name="ic_20_close_small" size={20} color={ICON_GREY} />
            </Pressable>
          )}
        </View>
      </Pressable>
    </DialogWindow>
  );
};

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 48,
    outlineStyle: 'solid',
    outlineWidth: 0,
    backgroundColor: 'rgba(40, 40, 42, 0.4)',
  },
  frame: { width: 270, maxHeight: '100%' },
  card: { flexShrink: 1, borderRadius: 12, overflow: 'hidden' },
  blurred: {
    backgroundColor: Platform.OS === 'ios' ? 'rgba(252, 252, 252, 0.8)' : 'rgb(252, 252, 252)',
  },
  wrapper: { flexShrink: 1 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  picture: { width: '100%', borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  texts: { alignItems: 'center', gap: 15, padding: 20 },
  title: {
    ...fonts.semibold,
    fontSize: 17,
    color: '#030303',
    textAlign: 'center',
  },
  message: { ...fonts.regular, fontSize: 13, lineHeight: 22, color: ICON_GREY },
  link: { ...fonts.regular, width: '100%', fontSize: 13, color: ACTION_BLUE },
  buttons: { flexDirection: 'row' },
  ruled: { borderTopWidth: screenMetrics.onePt, borderColor: LINE },
  button: {
    flex: 1,
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    paddingVertical: 12,
    backgroundColor: '#fff',
  },
  divided: { borderLeftWidth: screenMetrics.onePt, borderColor: LINE },
  pressed: { backgroundColor: '#f3f3f5' },
  label: { ...fonts.regular, fontSize: 16, color: ACTION_BLUE, textAlign: 'center' },
  close: {
    position: 'absolute',
    top: -16,
    right: -16,
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ececf0',
  },
});
