import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CloseButton } from '@/components/CloseButton';
import { FullButton } from '@/components/FullButton';
import { RenderQrCodeAndEntry } from '@/components/share/RenderQrCodeAndEntry';
import { ShareBottomBar } from '@/components/share/ShareBottomBar';
import { fonts, PURE_WHITE, spacing } from '@/components/tokens';
import { settings } from '@/core/settings';
import { navigator } from '@/navigation/navigator';

const color = '#2d354b';
const openCard = () => navigator.push('usercenter/achievement/detail', { id: 'mid_autumn_2025' });

export default function Posters() {
  const poster = useRef<View>(null);
  return (
    <View style={styles.list}>
      <View>
        <View ref={poster} collapsable={false} style={styles.poster}>
          <Text style={styles.title}>你的父系祖先{'\n'}来自黄河流域</Text>
          <RenderQrCodeAndEntry
            itemName="查看祖源报告"
            color={color}
            factUrl={settings.websiteUrl}
            containerStyle={styles.foot}
            onClick={() => navigator.push('ancestor/home')}
          />
        </View>
        <CloseButton />
      </View>
      <View style={styles.bar}>
        <ShareBottomBar
          getNodeRefs={() => poster.current}
          shareData={{ contentModule: '组件列表' }}
        />
      </View>
      <View style={styles.poster}>
        <RenderQrCodeAndEntry itemName="十周年庆典限定卡" color={color} />
      </View>
      <FullButton type="emphasis" handlePress={openCard}>
        中秋贺卡
      </FullButton>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: spacing.lg },
  poster: { paddingBottom: spacing.xl, backgroundColor: color },
  title: {
    ...fonts.semibold,
    paddingTop: 48,
    paddingHorizontal: spacing.xl,
    fontSize: 24,
    lineHeight: 36,
    color: PURE_WHITE,
  },
  foot: { marginTop: 64 },
  bar: { marginHorizontal: -spacing.lg },
});
