import { render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { setFrameworkDefaults } from './frameworkDefaults';

it('reaches components that were imported before, and yields to their own properties', () => {
  setFrameworkDefaults();
  render(
    <ScrollView testID="scroller">
      <Text>limited</Text>
      <Text maxFontSizeMultiplier={2}>own limit</Text>
    </ScrollView>,
  );
  expect(screen.getByText('limited').props.maxFontSizeMultiplier).toBe(1.3);
  expect(screen.getByText('own limit').props.maxFontSizeMultiplier).toBe(2);
  expect(screen.getByTestId('scroller').props.scrollIndicatorInsets).toEqual({ right: 1 });
});
