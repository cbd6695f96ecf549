import { Text, View } from 'react-native';
import { spacing, textStyles, WARM_GREY } from '@/components/tokens';
import { DetailsWrapper } from '../detail/widgets/DetailsWrapper';
import { ResultPill } from '../detail/widgets/ResultPill';
import { GrayTagList } from '../lists/GrayTagList';
import { getMutationResult } from './mutationStatus';

interface Props {
  /** The `mutationStatus` of a tumour or a gene. */
  result?: number;
  relatedDiseases?: string[];
}

export const Result = ({ result, relatedDiseases }: Props) => {
  const { text = '数据异常', color = WARM_GREY } = getMutationResult(result) ?? {};
  return (
    <DetailsWrapper icon="ic_24_result" title="我的检测结果">
      <ResultPill text={text} color={color} />
      {!!relatedDiseases?.length && (
        <View style={{ gap: spacing.sm }}>
          <Text style={textStyles.secondary}>相关疾病</Text>
          <GrayTagList tagArray={relatedDiseases} />
        </View>
      )}
    </DetailsWrapper>
  );
};
