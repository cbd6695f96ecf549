import { StyleSheet, View } from 'react-native';
import { navigator } from '@/navigation/navigator';
import * as drawings from '../errors/drawings';
import { FullButton } from '../FullButton';
import { spacing } from '../tokens';
import { Sample, Samples } from './Samples';

export const ErrorPages = () => (
  <View style={styles.list}>
    <FullButton handlePress={() => navigator.push('components/home', { sample: true })}>
      打开示例屏幕
    </FullButton>
    <Samples>
      {Object.entries(drawings).map(([name, Picture]) => (
        <Sample key={name} name={name}>
          <Picture />
        </Sample>
      ))}
    </Samples>
  </View>
);

const styles = StyleSheet.create({ list: { gap: spacing.lg } });
