import { StyleSheet, View } from 'react-native';
import { FullButton } from '../FullButton';

interface Props {
  text: string;
  /** Everything that the form needs is filled in. */
  isReady: boolean;
  onPress: () => void;
}

/** Sends the form above it. */
export const SubmitButton = ({ text, isReady, onPress }: Props) => (
  <View style={styles.place}>
    <FullButton type="small" disableType="small" disabled={!isReady} handlePress={onPress}>
      {text}
    </FullButton>
  </View>
);

const styles = StyleSheet.create({ place: { marginTop: 8 } });
