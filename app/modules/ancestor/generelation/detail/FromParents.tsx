import { StyleSheet, Text, View } from 'react-native';
import { Line, Svg, Text as SvgText } from 'react-native-svg';
import { Avatar } from '@/components/Avatar';
import {
  ACTION_BLUE,
  fonts,
  LINE,
  PAGE_GROUND,
  radii,
  spacing,
  textStyles,
} from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import { getCharNum } from '@/core/utils';
import type { ParentSide } from '../../api/relatives';
import { relationGradeOf } from '../relationGrades';
import { Section } from './Section';
import { getFromParentsText, parentOf } from './words';

interface Person {
  sex?: number;
  avatar?: string;
  name?: string;
}

interface Props {
  fromInfoList: ParentSide[];
  simpleDetectionPersonVO: Person;
}

const LETTER = 15;
const WIDTH = screenMetrics.window.width - 170;

const labelOf = ({ grades }: ParentSide) => relationGradeOf(grades)?.simpleRelationGrade ?? '';

const Face = ({ avatar, name = '' }: Person) => (
  <View style={styles.face}>
    <Avatar size="xlg" imgUri={avatar} name={name} />
    <Text allowFontScaling={false} style={styles.name}>
      {name}
    </Text>
  </View>
);

const Stroke = (ends: { x1: number; y1: number; x2: number; y2: number }) => (
  <Line {...ends} stroke={ACTION_BLUE} strokeWidth={1} />
);

const Label = ({ x, y, text }: { x: number; y: number; text: string }) => (
  <SvgText x={x} y={y} fill={ACTION_BLUE} fontSize={LETTER} fontWeight="600" textAnchor="middle">
    {text}
  </SvgText>
);

/** Lines from the relative to one parent or to both, with the grade on each. */
const Connector = ({ upper, lower }: { upper: ParentSide; lower?: ParentSide }) => {
  const upperWidth = LETTER * labelOf(upper).length;
  const gap = (WIDTH - upperWidth - 14) / 2;
  const nameLines = Math.ceil(getCharNum(upper.fromName) / 2 / 3);
  const y = 70 + 20 * nameLines;
  const lowerWidth = lower ? LETTER * labelOf(lower).length : 0;
  return (
    <Svg aria-hidden width={WIDTH} height={lower ? y + 10 : 40}>
      <Stroke x1={0} y1={11} x2={gap} y2={11} />
      <Label x={WIDTH / 2} y={16} text={labelOf(upper)} />
      <Stroke x1={gap + 14 + upperWidth} y1={11} x2={WIDTH} y2={11} />
      {lower && (
        <>
          <Stroke x1={gap / 2} y1={11} x2={gap / 2} y2={y} />
          <Stroke x1={gap / 2} y1={y} x2={gap} y2={y} />
          <Label x={gap + 7 + lowerWidth / 2} y={y + 5} text={labelOf(lower)} />
          <Stroke x1={gap + 14 + lowerWidth} y1={y} x2={WIDTH} y2={y} />
        </>
      )}
    </Svg>
  );
};

/** Which of the user's parents a relative is related to. */
export const FromParents = ({ fromInfoList, simpleDetectionPersonVO }: Props) => {
  const { title, explanation } = getFromParentsText(fromInfoList, simpleDetectionPersonVO.sex);
  const [first, second] = fromInfoList;
  const isSwapped = second && labelOf(second).length > labelOf(first).length;
  const [upper, lower] = isSwapped ? [second, first] : [first, second];
  return (
    <Section title={title}>
      <View style={styles.panel}>
        <View style={styles.row}>
          <Face {...simpleDetectionPersonVO} />
          <View style={styles.connector}>
            <Connector upper={upper} lower={lower} />
          </View>
          <View style={styles.parents}>
            <Face avatar={upper.avatar} name={upper.fromName || parentOf(upper)} />
            {lower && <Face avatar={lower.avatar} name={lower.fromName || parentOf(lower)} />}
          </View>
        </View>
        <Text style={styles.explanation}>{explanation}</Text>
      </View>
    </Section>
  );
};

const styles = StyleSheet.create({
  panel: { padding: spacing.lg, borderRadius: radii.card, backgroundColor: PAGE_GROUND },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  face: { width: 54, alignItems: 'center', gap: spacing.xs },
  name: { ...fonts.regular, fontSize: 14, lineHeight: 20, textAlign: 'center' },
  connector: { flex: 1, alignItems: 'center', paddingTop: 16 },
  parents: { gap: spacing.md },
  explanation: {
    ...textStyles.secondary,
    marginTop: spacing.lg,
    paddingTop: spacing.md,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: LINE,
    textAlign: 'center',
  },
});
