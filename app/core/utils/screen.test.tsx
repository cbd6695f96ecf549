import { render } from '@testing-library/react-native';
import { Component, createRef, type ReactNode } from 'react';
import { View } from 'react-native';
import { findParentInstance, hex2rgba } from './screen';

class Outer extends Component<{ children: ReactNode }> {
  render() {
    return <View>{this.props.children}</View>;
  }
}

class Middle extends Component<{ children: ReactNode }> {
  render() {
    return this.props.children;
  }
}

class Inner extends Component {
  render() {
    return null;
  }
}

test('hex2rgba', () => {
  expect([hex2rgba('#1a7ffe'), hex2rgba('1a7ffe', 0.5), hex2rgba('')]).toEqual([
    'rgba(26,127,254,1)',
    'rgba(26,127,254,0.5)',
    'rgba(0, 0, 0, 0.12)',
  ]);
});

test('findParentInstance walks up no further than it may', () => {
  const outer = createRef<Outer>();
  const inner = createRef<Inner>();
  render(
    <Outer ref={outer}>
      <Middle>
        <Inner ref={inner} />
      </Middle>
    </Outer>,
  );
  expect(inner.current).not.toBeNull();
  expect(findParentInstance(inner.current, Inner)).toBe(inner.current);
  expect(findParentInstance(inner.current, Outer, 10)).toBe(outer.current);
  expect(findParentInstance(inner.current, Outer, 2)).toBeNull();
  expect(findParentInstance(null, Outer)).toBeNull();
});
