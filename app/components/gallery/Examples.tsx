import { StyleSheet, View } from 'react-native';
import { FullButton } from '../FullButton';
import { spacing } from '../tokens';

/** What a button is called and does. */
export type Example = [name: string, open: () => void];

export const Examples = ({ examples }: { examples: Example[] }) => (
  <View style={styles.list}>
    {examples.map(([name, open]) => (
      <FullButton key={name} type="emphasis" handlePress={open}>
        {name}
      </FullButton>
    ))}
  </View>
);

const styles = StyleSheet.create({ list: { gap: spacing.md } });
