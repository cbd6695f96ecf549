import { StyleSheet, Text, View } from 'react-native';
import { FormPage } from '@/components/forms/FormPage';
import { ACTION_BLUE, fonts, spacing, textStyles } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { navigator } from '@/navigation/navigator';
import { giveConsent } from '../confirm/bindSample';
import { handleBindPersonNext } from '../handleBindPersonNext';
import { isStep } from '../steps';

const { geneRelatives, geneOrigin, familyTree } = appConstants.legalConfig;

const sections = [
  {
    title: '一、基因寻亲',
    description:
      '「基因寻亲」功能，可以帮您匹配到其他使用本功能的Kelpa用户中与您亲缘关系较近的人。',
    attention:
      '注意：如果您与您的亲属并不存在生物意义上的亲属关系，或者您存在现有亲属关系之外的、具有生物意义上的其他亲属，该等情况将可能通过基因寻亲得以显露。',
    agreement: geneRelatives,
  },
  {
    title: '二、基因寻宗',
    description:
      '「基因寻宗」功能，可以帮您匹配到其他使用本功能的Kelpa用户中与您同属一个父系家族的人。基因寻宗功能仅适用于男性检测人。',
    agreement: geneOrigin,
  },
  {
    title: '三、家族树',
    description:
      '使用「家族树」功能，您可以记录您和家人们的故事，并与亲缘关系较近的人分享，一起探索家族历史。',
    agreement: familyTree,
  },
];

const answer = (open: boolean) => () => {
  giveConsent('openAncestryFunction', open);
  return handleBindPersonNext({ currentField: 'openAncestryFunction' });
};

/** Whether relatives and clansmen may be looked for. */
export const AncestorAuth = ({ position }: { position?: unknown }) => (
  <FormPage
    barTitle="祖源功能设置"
    main={isStep(position) ? { text: '开启使用', onPress: answer(true) } : undefined}
    other={{ text: '暂不开启', onPress: answer(false) }}
  >
    <Text style={textStyles.body}>
      Kelpa提供以下祖源功能，在您正式使用之前，需要您对用户协议知情同意。
    </Text>
    {sections.map(({ title, description, attention, agreement }) => (
      <View key={title} style={styles.section}>
        <Text accessibilityRole="header" style={textStyles.cardTitle}>
          {title}
        </Text>
        <Text style={styles.text}>{description}</Text>
        {attention && <Text style={[styles.text, fonts.semibold]}>{attention}</Text>}
        <Text style={styles.text}>
          详情见
          <Text
            accessibilityRole="link"
            onPress={() => navigator.push('usercenter/legal', agreement)}
            style={styles.link}
          >
            《{agreement.title}》
          </Text>
          。
        </Text>
      </View>
    ))}
  </FormPage>
);

const styles = StyleSheet.create({
  section: { gap: spacing.sm, marginTop: spacing.xl },
  text: { ...textStyles.secondary, lineHeight: 22 },
  link: { color: ACTION_BLUE },
});
