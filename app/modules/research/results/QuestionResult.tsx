import { Image, StyleSheet, Text, View } from 'react-native';
import {
  ACTION_BLUE,
  BROWNISH_GREY,
  fonts,
  PAGE_GROUND,
  radii,
  spacing,
  textStyles,
} from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { screenMetrics } from '@/core/screenMetrics';
import { convertNewLine } from '@/core/utils';
import { isChoice } from '../questions';
import { type BaseInfoEntry, type QuestionStatistics, toPercentages } from './statistics';

const { gapFilling, uploadImg, numberPicker, stringPicker } = appConstants.questionType;

const Supplementary = ({ content }: { content: string }) => (
  <Text style={styles.supplementary}>{convertNewLine(`我的补充说明：\n${content}`)}</Text>
);

interface ResultItemProps {
  label: string;
  percentage: number;
  isSelected: boolean;
  hasOptionImage: boolean;
  optionImage?: string;
}

/** An option, how many chose it, and whether the user did. */
const ResultItem = ({
  label,
  percentage,
  isSelected,
  hasOptionImage,
  optionImage,
}: ResultItemProps) => {
  const color = isSelected ? ACTION_BLUE : BROWNISH_GREY;
  return (
    <View accessible aria-selected={isSelected} style={styles.option}>
      {hasOptionImage &&
        (optionImage ? (
          <Image source={{ uri: optionImage }} style={styles.optionImage} />
        ) : (
          <View style={styles.optionImage} />
        ))}
      <View style={styles.column}>
        <Text style={[styles.label, { color }]}>{label}</Text>
        <View style={styles.share}>
          <View style={styles.track}>
            <View
              style={[
                styles.fill,
                { width: `${percentage}%` },
                isSelected && { backgroundColor: ACTION_BLUE },
              ]}
            />
          </View>
          <Text style={[styles.percentage, { color }]}>{percentage}%</Text>
        </View>
      </View>
    </View>
  );
};

const photo = { width: 120, height: 144.4 };

const QuestionList = ({ question }: { question: QuestionStatistics }) => {
  const { type, options = [], userAnswer, userAnswerIds = [], answer } = question;
  if ([gapFilling, numberPicker, stringPicker].includes(type)) {
    return <Text style={styles.answer}>{userAnswer}</Text>;
  }
  if (type === uploadImg && answer) {
    const uri = `${answer}?size=${photo.width}x${photo.height}`;
    return <Image accessibilityLabel="我上传的照片" source={{ uri }} style={styles.photo} />;
  }
  if (!isChoice(question)) return null;
  const percentages = toPercentages(options);
  const hasOptionImage = options.some(({ optionImg }) => optionImg);
  return (
    <View style={styles.options}>
      {options.map((option, index) => (
        <View key={option.id} style={styles.column}>
          <ResultItem
            label={option.optionDesc || `图${index + 1}`}
            percentage={percentages[index]}
            isSelected={userAnswerIds.includes(option.id)}
            hasOptionImage={hasOptionImage}
            optionImage={option.optionImg}
          />
          {!!option.userAnswer && <Supplementary content={option.userAnswer} />}
        </View>
      ))}
    </View>
  );
};

/** What is known of the person, as the first of the numbered entries. */
export const BaseInfo = ({ list }: { list: BaseInfoEntry[] }) =>
  list.map(({ name, value }, index) => (
    <View key={index} style={styles.question}>
      <Text style={textStyles.cardTitle}>
        {index + 1}. {name}
      </Text>
      <Text style={styles.answer}>{value}</Text>
    </View>
  ));

interface Props {
  list: QuestionStatistics[];
  /** How many entries are numbered before them. */
  baseInfoLength?: number;
}

/** How everybody has answered, question by question. */
export const QuestionResult = ({ list, baseInfoLength = 0 }: Props) =>
  list.map((question, index) => (
    <View key={question.id ?? index} style={styles.question}>
      <Text style={textStyles.cardTitle}>
        {baseInfoLength + index + 1}. {question.question}
      </Text>
      {!!question.samplePicture && (
        <Image source={{ uri: question.samplePicture }} style={styles.sample} />
      )}
      <QuestionList question={question} />
    </View>
  ));

const styles = StyleSheet.create({
  question: { gap: spacing.md },
  sample: { width: 106, height: 80, borderRadius: 5 },
  answer: { ...textStyles.body, color: ACTION_BLUE },
  photo: {
    ...photo,
    borderRadius: 10,
    borderWidth: screenMetrics.onePt,
    borderColor: BROWNISH_GREY,
  },
  options: { gap: spacing.md },
  option: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  optionImage: { width: 60, height: 60, borderRadius: 5 },
  column: { flexGrow: 1, flexShrink: 1, gap: spacing.xs },
  label: { ...fonts.regular, fontSize: 14, lineHeight: 20 },
  share: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  track: { flex: 1, height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: PAGE_GROUND },
  fill: { height: 6, borderRadius: 3, backgroundColor: '#adadb5' },
  percentage: { ...fonts.medium, minWidth: 40, fontSize: 14, lineHeight: 20, textAlign: 'right' },
  supplementary: {
    ...textStyles.secondary,
    padding: spacing.md,
    borderRadius: radii.button,
    backgroundColor: PAGE_GROUND,
  },
});
