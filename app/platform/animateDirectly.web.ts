type Values = Record<string, unknown>;

interface AnimatedProps {
  _animatedView: unknown;
  __getAnimatedValue(): Values & { style?: Values };
  update(): void;
}

const nodes: { prototype: AnimatedProps } =
  require('react-native-web/dist/vendor/react-native/Animated/nodes/AnimatedProps').default;
const {
  createTransformValue,
}: {
  createTransformValue(transform: unknown): string;
} = require('react-native-web/dist/exports/StyleSheet/preprocess');

/** Tells whether the element now has the style, which holds for what moves or fades. */
const write = (element: unknown, { opacity, transform, ...others }: Values) => {
  if (!(element instanceof HTMLElement) || Object.keys(others).length) return false;
  if (opacity !== undefined) element.style.opacity = String(opacity);
  if (transform) {
    element.style.transform = createTransformValue(transform);
    element.style.willChange = 'transform';
  }
  return true;
};

const areSame = (some: Values, others: Values) =>
  Object.entries(others).every(([name, value]) => some[name] === value);

/**
 * The framework draws a moving component anew for each frame, which leaves a screen little time for
 * its content while it slides in. Here the element itself is told where it is.
 */
export const animateDirectly = () => {
  const drawAnew = nodes.prototype.update;
  const drawn = new WeakMap<AnimatedProps, Values>();
  nodes.prototype.update = function () {
    const { style = {}, ...others } = this.__getAnimatedValue();
    const isInPlace = !Object.keys(style).length || write(this._animatedView, style);
    if (isInPlace && areSame(drawn.get(this) ?? {}, others)) return;
    drawn.set(this, others);
    drawAnew.call(this);
  };
};
