import { StyleSheet, Text, View } from 'react-native';
import { fonts, PURE_WHITE, RED } from '@/components/tokens';

/** Above a question's title: how it can be answered. */
export const QuestionTypeTag = ({ tagTxt }: { tagTxt?: string }) => (
  <View style={styles.tag}>
    <Text allowFontScaling={false} style={styles.text}>
      {tagTxt}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  tag: {
    width: 41,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: RED,
  },
  text: { ...fonts.semibold, fontSize: 10, lineHeight: 14, color: PURE_WHITE },
});
