import { StyleSheet, View } from 'react-native';
import { Filter } from '../Filter';
import { FullButton } from '../FullButton';
import { spacing } from '../tokens';

const types = ['normal', 'emphasis', 'secondary', 'attention', 'white', 'small', 'link'] as const;

export const Buttons = () => (
  <View style={styles.list}>
    {types.map((type) => (
      <FullButton key={type} type={type}>
        {type}
      </FullButton>
    ))}
    <FullButton loading>loading</FullButton>
    <FullButton disabled>disabled</FullButton>
    <FullButton disabled disableType="prompt">
      disabled, prompt
    </FullButton>
    <Filter list={['全部', '高血压', '冠心病', '血栓', '高脂血症'].map((name) => ({ name }))} />
  </View>
);

const styles = StyleSheet.create({ list: { gap: spacing.md } });
