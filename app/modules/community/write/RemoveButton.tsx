import { Pressable } from 'react-native';
import { MultiColorIcon } from '@/components/MultiColorIcon';
import { FONT_GRAY } from '@/components/tokens';

/** Takes a family or a haplogroup away from a topic. */
export const RemoveButton = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`移除${name}`}
    hitSlop={10}
    onPress={onPress}
    style={({ pressed }) => pressed && { opacity: 0.4 }}
  >
    <MultiColorIcon name="20_close_small" color={FONT_GRAY} />
  </Pressable>
);
