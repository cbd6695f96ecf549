import { StyleSheet, Text, View } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { ARROW_GREY, PAGE_GROUND, spacing, textStyles } from '@/components/tokens';
import { WhiteCard } from '@/components/WhiteCard';
import { UnpurchasedDescription } from '../lists/v2/UnpurchasedDescription';
import { isLocked } from '../locks';

export interface UpdateArticleItem {
  name: string;
  productStatus?: number;
  lockDescription?: string;
  oldResult?: string;
  newResult?: string;
  module: string;
  relateId: string;
}

const Change = ({ label, result }: { label: string; result?: string }) => (
  <View style={styles.change}>
    <Text style={textStyles.secondary}>{label}</Text>
    <Text numberOfLines={1} style={styles.result}>
      {result}
    </Text>
  </View>
);

interface Props {
  result: UpdateArticleItem;
  handlePress: () => void;
}

/** An item whose result has changed, before and after. */
export const UpdateCard = ({ result, handlePress }: Props) => (
  <WhiteCard onPress={handlePress} style={styles.card}>
    <View style={styles.text}>
      <Text style={textStyles.cardTitle}>{result.name}</Text>
      {isLocked(result) && result.lockDescription ? (
        <UnpurchasedDescription description={result.lockDescription} />
      ) : (
        <>
          <Change label="更新前" result={result.oldResult} />
          <Change label="更新后" result={result.newResult} />
        </>
      )}
    </View>
    <IconFont name="ic_20_arrow" size={20} color={ARROW_GREY} />
  </WhiteCard>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', backgroundColor: PAGE_GROUND },
  text: { flex: 1, gap: spacing.xs },
  change: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  result: { ...textStyles.secondary, flex: 1, color: textStyles.body.color },
});
