import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** The widths of the upper, right, lower and left border, and which of them is seen. */
type Shape = (w: number, h: number) => [number, number, number, number, seen: string];

const shapes = {
  up: (w, h) => [0, w / 2, h, w / 2, 'borderBottomColor'],
  right: (w, h) => [h / 2, 0, h / 2, w, 'borderLeftColor'],
  down: (w, h) => [h, w / 2, 0, w / 2, 'borderTopColor'],
  left: (w, h) => [h / 2, w, h / 2, 0, 'borderRightColor'],
  'up-right': (w, h) => [0, w, h, 0, 'borderRightColor'],
  'up-left': (w, h) => [h, w, 0, 0, 'borderTopColor'],
  'down-right': (w, h) => [0, 0, h, w, 'borderBottomColor'],
  'down-left': (w, h) => [h, 0, 0, w, 'borderLeftColor'],
} satisfies Record<string, Shape>;

interface Props {
  /** Where it points, or the corner that it fills. */
  direction?: keyof typeof shapes;
  width?: number;
  height?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A filled triangle. */
export const Triangle = ({
  direction = 'up',
  width = 0,
  height = 0,
  color = 'white',
  style,
}: Props) => {
  if (!Object.hasOwn(shapes, direction)) {
    console.error(
      `Triangle wrong direction. ${direction} is invalid. Must be one of: ${Object.keys(shapes)}`,
    );
    return null;
  }
  const [borderTopWidth, borderRightWidth, borderBottomWidth, borderLeftWidth, seen] = shapes[
    direction
  ](width, height);
  const borders = { borderTopWidth, borderRightWidth, borderBottomWidth, borderLeftWidth };
  return <View style={[styles.box, borders, { [seen]: color }, style]} />;
};

const styles = StyleSheet.create({
  box: { width: 0, height: 0, borderStyle: 'solid', borderColor: 'transparent' },
});
