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

/** How long nothing has to move before the framework learns where it is. */
const REST = 100;

/**
 * The framework draws a moving component anew for each frame, which leaves a screen little time for
 * its content while it slides in. Here the element itself is told where it is, and the framework at
 * the end: a drawing begun on the way would else put the element back.
 */
export const animateDirectly = () => {
  const drawAnew = nodes.prototype.update;
  const drawn = new WeakMap<AnimatedProps, Values>();
  const resting = new WeakMap<AnimatedProps, ReturnType<typeof setTimeout>>();
  nodes.prototype.update = function () {
    const { style = {}, ...others } = this.__getAnimatedValue();
    const isMoving = !!Object.keys(style).length;
    const isDrawn = !isMoving || write(this._animatedView, style);
    if (!isDrawn || !areSame(drawn.get(this) ?? {}, others)) {
      drawn.set(this, others);
      drawAnew.call(this);
    } else if (isMoving) {
      clearTimeout(resting.get(this));
      const rest = setTimeout(() => drawAnew.call(this), REST);
      resting.set(this, rest);
    }
  };
};
