import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullButton } from '../FullButton';
import { BlurHeader } from '../headers/BlurHeader';
import { HeaderView } from '../headers/HeaderView';
import { ReturnBtn } from '../headers/ReturnBtn';
import { SecondaryHeader } from '../headers/SecondaryHeader';
import { BackButton } from '../navigationBar/BackButton';
import { TextButton } from '../navigationBar/TextButton';
import { CORAL, FONT_BLACK, PAGE_GROUND, PURE_WHITE, spacing } from '../tokens';

const nothing = () => {};

export const Headers = () => {
  const [isBlur, setIsBlur] = useState(true);
  return (
    <View style={styles.list}>
      <HeaderView color={CORAL} title="遗传风险" leftComponent={<ReturnBtn onPress={nothing} />} />
      <HeaderView
        title="无网络连接"
        titleColor={FONT_BLACK}
        leftComponent={<ReturnBtn color={FONT_BLACK} onPress={nothing} />}
      />
      <View style={styles.frame}>
        <SecondaryHeader title="阅读指南" leftComponent={<BackButton onPress={nothing} />} />
      </View>
      <View style={styles.frame}>
        <SecondaryHeader
          blurType="dark"
          title="详细说明"
          titleColor={PURE_WHITE}
          leftComponent={<BackButton color={PURE_WHITE} onPress={nothing} />}
        />
      </View>
      <View style={styles.frame}>
        <BlurHeader
          title="购买基因检测"
          isBlur={isBlur}
          alwaysShowRightComponent
          leftComponent={<BackButton onPress={nothing} />}
          rightComponent={<TextButton text="登录" />}
        />
      </View>
      <FullButton handlePress={() => setIsBlur(!isBlur)}>isBlur</FullButton>
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: spacing.lg, marginHorizontal: -spacing.lg },
  frame: { height: 60, overflow: 'hidden', backgroundColor: PAGE_GROUND },
});
