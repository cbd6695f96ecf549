import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
  View,
} from 'react-native';

interface SupSubStyles extends Pick<TextProps, 'numberOfLines' | 'ellipsizeMode'> {
  plain?: StyleProp<TextStyle>;
  row?: StyleProp<TextStyle>;
  main?: StyleProp<TextStyle>;
  small?: StyleProp<TextStyle>;
  sup?: StyleProp<TextStyle>;
  sub?: StyleProp<TextStyle>;
}

interface Segment {
  kind: 'main' | 'sup' | 'sub';
  text: string;
}

const toSegments = (text: string): Segment[] => {
  const segments: Segment[] = [];
  let end = 0;
  for (const match of text.matchAll(/<(sup|sub)>(.*?)<\/\1>/gis)) {
    segments.push({ kind: 'main', text: text.slice(end, match.index) });
    segments.push({ kind: match[1].toLowerCase() as 'sup' | 'sub', text: match[2] });
    end = match.index + match[0].length;
  }
  segments.push({ kind: 'main', text: text.slice(end) });
  return segments.filter((segment) => segment.text);
};

/** Shows a name whose `<sup>` and `<sub>` parts stand raised or lowered. */
export const renderNameWithSupSub = (
  text: unknown,
  { plain, row, main, small, sup, sub, numberOfLines, ellipsizeMode = 'tail' }: SupSubStyles = {},
) => {
  const lines = { numberOfLines, ellipsizeMode };
  if (typeof text !== 'string' || !/<su[pb]>/i.test(text)) {
    return (
      <Text style={plain} {...lines}>
        {text as string}
      </Text>
    );
  }

  const segments = toSegments(text);
  const looks = { main, sup: [small, sup], sub: [small, sub] };
  const draw = (segment: Segment, index: number) => (
    <Text key={index} style={looks[segment.kind]}>
      {segment.text}
    </Text>
  );

  const firstMark = segments.findIndex((segment) => segment.kind !== 'main');
  const marks = segments.slice(firstMark);
  if (numberOfLines && firstMark >= 0 && marks.every((segment) => segment.kind !== 'main')) {
    // Only the name shrinks, so that its marks stay in sight.
    const name = segments.slice(0, firstMark).map((segment) => segment.text);
    return (
      <View style={[styles.row, row]}>
        <Text style={[main, styles.name]} {...lines}>
          {name.join('')}
        </Text>
        {marks.map(draw)}
      </View>
    );
  }
  return numberOfLines ? (
    <Text style={row} {...lines}>
      {segments.map(draw)}
    </Text>
  ) : (
    <View style={[styles.row, row]}>{segments.map(draw)}</View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  name: { flexShrink: 1 },
});
