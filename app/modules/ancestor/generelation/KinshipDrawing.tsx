import { StyleSheet, View } from 'react-native';
import { Circle, Path, Svg, Text } from 'react-native-svg';
import {
  ACTION_BLUE,
  CORNFLOWER_BLUE,
  FONT_BLACK,
  ORANGEY_YELLOW,
  PAGE_GROUND,
  radii,
} from '@/components/tokens';

/** How many steps lead from the common ancestor down to the user and to the relative. */
const steps: Record<string, [number, number] | undefined> = {
  geneRelate23: [1, 1],
  geneRelate34: [2, 1],
  geneRelate46: [2, 2],
  geneRelate56: [3, 3],
  geneRelate69: [4, 4],
  geneRelate9: [6, 6],
};

const HEIGHT = 190;
const TOP = 40;
const BOTTOM = 150;

const Branch = ({ x, count, color }: { x: number; count: number; color: string }) => {
  const at = (step: number) => {
    const way = step / count;
    return { x: 160 + (x - 160) * way, y: TOP + (BOTTOM - TOP) * way };
  };
  return (
    <>
      <Path d={`M160 ${TOP}L${x} ${BOTTOM}`} stroke={CORNFLOWER_BLUE} strokeWidth={2} />
      {Array.from({ length: count }, (_, index) => {
        const { x: cx, y: cy } = at(index + 1);
        const isEnd = index + 1 === count;
        return (
          <Circle key={index} cx={cx} cy={cy} r={isEnd ? 12 : 6} fill={isEnd ? color : '#b8d8ff'} />
        );
      })}
    </>
  );
};

/** The common ancestor above the two relatives, and the generations between. */
export const KinshipDrawing = ({ imageName }: { imageName: string }) => {
  const counts = steps[imageName];
  if (!counts) return null;
  const labels = [
    ['共同祖先', 160, 20],
    ['你', 60, 180],
    ['亲属', 260, 180],
  ] as const;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`从共同祖先到你隔 ${counts[0]} 代，到对方隔 ${counts[1]} 代`}
      style={styles.picture}
    >
      <Svg width="100%" height={HEIGHT} viewBox={`0 0 320 ${HEIGHT}`}>
        <Branch x={60} count={counts[0]} color={ACTION_BLUE} />
        <Branch x={260} count={counts[1]} color={ACTION_BLUE} />
        <Circle cx={160} cy={TOP} r={14} fill={ORANGEY_YELLOW} />
        {labels.map(([text, x, y]) => (
          <Text key={text} x={x} y={y} fontSize={13} fill={FONT_BLACK} textAnchor="middle">
            {text}
          </Text>
        ))}
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({
  picture: { borderRadius: radii.card, overflow: 'hidden', backgroundColor: PAGE_GROUND },
});
