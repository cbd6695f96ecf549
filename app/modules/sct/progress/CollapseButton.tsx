import { Pressable, StyleSheet, Text } from 'react-native';
import { AnimateArrow } from '@/components/AnimateArrow';
import { PURE_WHITE, textStyles } from '@/components/tokens';

export const COLLAPSE_HEIGHT = 44;

interface Props {
  isCollapsed: boolean;
  onPress: () => void;
}

export const CollapseButton = ({ isCollapsed, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    aria-expanded={!isCollapsed}
    onPress={onPress}
    style={styles.button}
  >
    <Text style={textStyles.secondary}>{isCollapsed ? '展开' : '收起'}</Text>
    <AnimateArrow direction={isCollapsed ? 'down' : 'up'} size={22} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: COLLAPSE_HEIGHT,
    backgroundColor: PURE_WHITE,
  },
});
