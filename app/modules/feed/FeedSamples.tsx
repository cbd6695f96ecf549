import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FullButton } from '@/components/FullButton';
import { ImageScaled } from '@/components/ImageScaled';
import { operationModals } from '@/components/promotions/operationModals';
import { fonts, spacing } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { staticOSSUrl } from '@/core/environment';
import { AnniversaryActivityEntrance } from './AnniversaryActivityEntrance';

const names = ['carrot', 'leaf', 'sun'];
const sizes = [{ width: 120 }, { height: 60 }, { width: 60, height: 60 }];

/** For the gallery. */
export default function FeedSamples() {
  const [index, setIndex] = useState(0);
  const uri = `${staticOSSUrl}/pic/samples/${names[index]}.png`;
  return (
    <View style={styles.list}>
      <Text style={styles.title}>按宽、按高、按两者</Text>
      <View style={styles.row}>
        {sizes.map((size) => (
          <ImageScaled key={JSON.stringify(size)} uri={uri} resizeMode="cover" {...size} />
        ))}
      </View>
      <Text style={styles.title}>满宽</Text>
      <ImageScaled uri={uri} resizeMode="contain" />
      <FullButton type="emphasis" handlePress={() => setIndex((index + 1) % names.length)}>
        换一张图
      </FullButton>
      <Text style={styles.title}>周年入口</Text>
      <AnniversaryActivityEntrance />
      <Text style={styles.title}>运营弹窗，样例网关只给 13800000002 一次</Text>
      <FullButton
        type="emphasis"
        handlePress={() => operationModals(appConstants.operationPositionType.shareAfterPage)}
      >
        分享成功之后
      </FullButton>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: spacing.md },
  title: { ...fonts.semibold, fontSize: 15 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.md },
});
