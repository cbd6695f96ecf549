import { StyleSheet, Text, View } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { ARROW_GREY, spacing, textStyles } from '@/components/tokens';

export const CommentEmpty = () => (
  <View style={styles.place}>
    <IconFont name="ic_29_social" size={50} color={ARROW_GREY} />
    <Text style={textStyles.secondary}>还没有人评论，快来抢沙发吧</Text>
  </View>
);

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: spacing.md, paddingVertical: 48 },
});
