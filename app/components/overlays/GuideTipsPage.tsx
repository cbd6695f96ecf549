import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { TipsContent } from '@/core/overlays/overlays';
import { screenMetrics } from '@/core/screenMetrics';
import { dlParse } from '@/navigation/deepLinks';
import {
  ACTION_BLUE,
  FONT_BLACK,
  fonts,
  ICON_GREY,
  LINE,
  PAGE_GROUND,
  PURE_WHITE,
  radii,
} from '../tokens';
import { DialogWindow } from './DialogWindow';
import { TipsCard } from './TipsCard';

interface Props extends TipsContent {
  visible?: boolean;
  /** Only a button closes it. */
  ignoresBackKey?: boolean;
}

export const GuideTipsPage = ({
  image,
  imageHeight,
  isImageWhole,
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
  ignoresBackKey = false,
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
            resizeMode={isImageWhole ? 'contain' : 'cover'}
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
        if (showClose && !ignoresBackKey) handleClose();
      }}
    >
      <TipsCard backgroundColor={backgroundColor} onClose={showClose ? handleClose : undefined}>
        {content}
      </TipsCard>
    </DialogWindow>
  );
};

const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 1 },
  picture: { width: '100%', borderTopLeftRadius: radii.card, borderTopRightRadius: radii.card },
  texts: { alignItems: 'center', gap: 15, padding: 20 },
  title: {
    ...fonts.semibold,
    fontSize: 17,
    color: FONT_BLACK,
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
    backgroundColor: PURE_WHITE,
  },
  divided: { borderLeftWidth: screenMetrics.onePt, borderColor: LINE },
  pressed: { backgroundColor: PAGE_GROUND },
  label: { ...fonts.regular, fontSize: 16, color: ACTION_BLUE, textAlign: 'center' },
});
