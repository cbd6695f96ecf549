import { useRef } from 'react';
import { Image, Platform, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Blur } from '@/components/Blur';
import { CloseButton } from '@/components/CloseButton';
import { IconFont } from '@/components/IconFont';
import { Loading } from '@/components/Loading';
import { useFollowCode } from '@/components/share/FollowCode';
import { type CertificateData, SharedCertificate } from '@/components/share/SharedCertificate';
import { spliceImgAndOpenSharePanel } from '@/components/share/spliceImgAndOpenSharePanel';
import {
  ACTION_BLUE,
  FONT_BLACK,
  FONT_LIGHT_BLACK,
  fonts,
  NAVBAR_BG_COLOR,
  PAGE_GROUND,
  PURE_WHITE,
  radii,
} from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { numberParam } from '@/core/routeParams';
import { sleep } from '@/core/utils';
import { navigator } from '@/navigation/navigator';

interface Props {
  data?: CertificateData;
  /** A value of `appConstants.qrcodeType`. */
  qrcodeType?: number;
}

const Content = ({ icon, moduleTitle, description }: CertificateData) => (
  <View style={styles.paper}>
    <View style={styles.border}>
      <Image source={{ uri: icon }} resizeMode="cover" style={styles.picture} />
      <Text style={styles.title}>{moduleTitle}</Text>
      <Text style={styles.description}>{description}</Text>
    </View>
  </View>
);

/** A certificate that the user has earned, to be looked at and shared. */
export const Certificate = ({ data = {}, qrcodeType }: Props) => {
  const code = useFollowCode(numberParam(qrcodeType) ?? appConstants.qrcodeType.CERTIFICATE);
  const picture = useRef<View>(null);

  const share = async () => {
    await sleep(100);
    spliceImgAndOpenSharePanel({ nodeRefList: [picture], isIncludeWebView: true });
  };

  if (code === undefined) {
    return (
      <View style={[styles.screen, styles.loading]}>
        <Loading size="lg" isBlur={false} />
      </View>
    );
  }
  return (
    <View style={styles.screen}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.scrolled}>
        <Content {...data} />
      </ScrollView>
      <Blur blurType="light" style={styles.bar}>
        <Pressable
          accessibilityRole="button"
          onPress={share}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <IconFont name="ic_26_share" size={22} color={PURE_WHITE} />
          <Text style={styles.buttonText}>分享</Text>
        </Pressable>
      </Blur>
      <CloseButton
        color={PURE_WHITE}
        backgroundColor="rgba(6, 8, 40, 0.35)"
        handlePress={() => navigator.pop()}
      />
      <SharedCertificate ref={picture} {...data} code={code} />
    </View>
  );
};

const { touchBarHeight } = appConstants;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: PAGE_GROUND },
  loading: { alignItems: 'center', justifyContent: 'center' },
  // Room for the bar.
  scrolled: { paddingBottom: 100 + touchBarHeight },
  paper: {
    marginTop: 84,
    marginHorizontal: 24,
    padding: 8,
    borderRadius: radii.card,
    backgroundColor: PURE_WHITE,
  },
  border: {
    alignItems: 'center',
    paddingVertical: 36,
    paddingHorizontal: 24,
    borderWidth: 1,
    borderColor: '#b8d8ff',
    borderRadius: radii.button,
  },
  picture: { width: 150, height: 201, borderRadius: radii.tag },
  title: {
    ...fonts.semibold,
    marginTop: 32,
    fontSize: 17,
    lineHeight: 26,
    color: FONT_BLACK,
    textAlign: 'center',
  },
  description: {
    ...fonts.regular,
    marginTop: 12,
    fontSize: 13,
    lineHeight: 24,
    color: FONT_LIGHT_BLACK,
    textAlign: 'center',
  },
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    padding: 16,
    paddingBottom: 16 + touchBarHeight,
    backgroundColor: Platform.OS === 'ios' ? 'rgba(250, 250, 250, 0.7)' : NAVBAR_BG_COLOR,
  },
  button: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: radii.button,
    backgroundColor: ACTION_BLUE,
  },
  pressed: { opacity: 0.7 },
  buttonText: { ...fonts.medium, fontSize: 16, color: PURE_WHITE },
});
