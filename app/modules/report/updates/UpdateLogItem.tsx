import { StyleSheet, Text, View } from 'react-native';
import { TextButton } from '@/components/navigationBar/TextButton';
import { ACTION_BLUE, LINE, spacing, textStyles } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { formatDate } from '@/core/utils';

const { barcodeItemsResultUpdateRecord, reportUpdateLog } = appConstants.reportLogType;

const linkTexts = new Map([
  [barcodeItemsResultUpdateRecord, '阅读详细说明'],
  [reportUpdateLog, '查看项目详情'],
]);

interface Props {
  date: number;
  descriptionText: string;
  source: number;
  content?: string;
  isFirstItem: boolean;
  isLastItem: boolean;
  handlePress: () => void;
}

/** One point of the timeline of a report's changes. */
export const UpdateLogItem = ({
  date,
  descriptionText,
  source,
  content,
  isFirstItem,
  isLastItem,
  handlePress,
}: Props) => {
  const link = linkTexts.get(source);
  return (
    <View style={[styles.row, isFirstItem && styles.first, isLastItem && styles.last]}>
      {!isLastItem && <View style={styles.line} />}
      <View style={styles.dot} />
      <Text style={textStyles.note}>{formatDate(date, 'yyyy.MM.dd')}</Text>
      <Text style={textStyles.cardTitle}>{descriptionText}</Text>
      {!!content && <Text style={textStyles.secondary}>{content}</Text>}
      {link && (
        <TextButton
          text={link}
          onPress={handlePress}
          buttonStyles={styles.link}
          textStyles={styles.linkText}
        />
      )}
    </View>
  );
};

const DOT = 8;
/** Distance from the top of the row to the middle of its first line. */
const MIDDLE = 9;

const styles = StyleSheet.create({
  row: { gap: spacing.xs, paddingLeft: 28, paddingRight: spacing.lg, paddingBottom: spacing.xl },
  first: { marginTop: spacing.lg },
  last: { paddingBottom: 20 + appConstants.touchBarHeight },
  line: {
    position: 'absolute',
    top: MIDDLE,
    // Up to the next dot.
    bottom: -MIDDLE,
    left: 15.5,
    width: 1,
    backgroundColor: LINE,
  },
  dot: {
    position: 'absolute',
    top: MIDDLE - DOT / 2,
    left: 12,
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    backgroundColor: ACTION_BLUE,
  },
  link: { alignSelf: 'flex-start', paddingVertical: spacing.xs },
  linkText: { fontSize: 14 },
});
