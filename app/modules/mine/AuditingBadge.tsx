import { StyleSheet, Text, View } from 'react-native';
import { fonts } from '@/components/tokens';

/** Follows a name that waits for the service's review. */
export const AuditingBadge = () => (
  <View style={styles.badge}>
    <Text style={styles.text}>审核中</Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    paddingVertical: 3,
    paddingHorizontal: 4,
    borderRadius: 3,
    backgroundColor: 'rgba(255, 74, 77, 0.1)',
  },
  text: { ...fonts.medium, fontSize: 10, lineHeight: 16, color: '#FF4A4D', textAlign: 'center' },
});
