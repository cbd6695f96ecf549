import { StyleSheet, Text, View } from 'react-native';
import { FullButton } from './FullButton';
import { Loading } from './Loading';

interface Props {
  loading?: boolean;
  code?: number | string;
  reload?: () => void;
  hasPaddingTop?: boolean;
  currentPage?: string;
}

/** The body of a screen that is loading or could not load. */
export function BaseErrorHandle({ loading, reload }: Props) {
  if (loading) {
    return (
      <View style={styles.page}>
        <Loading isBlur={false} />
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <Text style={styles.text}>页面出错了，请重新加载</Text>
      {reload && (
        <FullButton handlePress={reload} style={styles.button}>
          重新加载
        </FullButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
  text: { fontSize: 16, color: '#606062', marginBottom: 24 },
  button: { width: 200 },
});
