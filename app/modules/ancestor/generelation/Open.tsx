import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { CheckIcon } from '@/components/choices/CheckIcon';
import { FluidButton, fluidButtonHeight } from '@/components/FluidButton';
import { ACTION_BLUE, PURE_WHITE, spacing, textStyles } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { navigator } from '@/navigation/navigator';

const agreement = appConstants.legalConfig.geneRelatives;

/** What the service for relatives is, and the way into it. */
export const Open = ({ handleOpen }: { handleOpen: () => void }) => {
  const [isAgreed, setIsAgreed] = useState(true);
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Image
          accessible={false}
          source={require('../assets/gene-relation-earth.webp')}
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Text accessibilityRole="header" style={textStyles.headline}>
            {'开启基因寻亲，与DNA亲属\n一起探索家族历史'}
          </Text>
          <Text style={styles.text}>
            通过基因寻亲的大数据比对，每一个Kelpa用户平均可以找到 19 位拥有相同 DNA 片段的 DNA
            亲属，随着用户总量的增长，这一数字在快速增加。
          </Text>
          <Text style={styles.text}>
            他们中有的人你可能认识，有的人你可能从未听过，但几百年前你们都曾有过同一个祖先。在这里你可以认识他们，分享家族的故事，共同探索未知的家族迁徙史。
          </Text>
          <Text style={textStyles.note}>
            *如果您与您的亲属并不存在生物意义上的亲属关系，或者您存在现有亲属关系之外的、具有生物意义上的其他亲属，该等情况将可能通过基因关系得以显露，详情见《基因寻亲用户协议》。
          </Text>
          <View style={styles.agreement}>
            <Pressable
              accessibilityRole="checkbox"
              aria-checked={isAgreed}
              hitSlop={12}
              onPress={() => setIsAgreed(!isAgreed)}
              style={styles.choice}
            >
              <CheckIcon checked={isAgreed} />
              <Text style={textStyles.secondary}>我已阅读并同意</Text>
            </Pressable>
            <Text
              accessibilityRole="link"
              onPress={() => navigator.push('usercenter/legal', agreement)}
              style={styles.link}
            >
              {`《${agreement.title}》`}
            </Text>
          </View>
        </View>
      </ScrollView>
      <FluidButton disabled={!isAgreed} handlePress={handleOpen}>
        开启基因寻亲
      </FluidButton>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PURE_WHITE },
  content: { paddingBottom: fluidButtonHeight + spacing.lg },
  picture: { width: '100%', height: 240 },
  texts: { gap: spacing.md, padding: spacing.xl },
  text: { ...textStyles.secondary, lineHeight: 24 },
  agreement: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  choice: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  link: { ...textStyles.secondary, color: ACTION_BLUE, textDecorationLine: 'underline' },
});
