import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { FONT_BLACK, FONT_LIGHT_BLACK, FONT_RED, fonts, PAGE_GROUND, radii } from '../tokens';

interface Props {
  maxContentLength: number;
  /** What was written before. */
  defaultValue?: string;
  editCompletedHandler?: (text: string) => void;
}

/** The words that a user adds to a chosen option. */
export const SupplementaryInput = ({
  maxContentLength,
  defaultValue = '',
  editCompletedHandler,
}: Props) => {
  const [supplementContent, setSupplementContent] = useState(defaultValue);
  const showWarningTxt = supplementContent.length >= maxContentLength;

  return (
    <View style={styles.frame}>
      <TextInput
        multiline
        accessibilityLabel="补充说明"
        placeholder="请补充说明"
        placeholderTextColor={FONT_LIGHT_BLACK}
        maxLength={maxContentLength}
        value={supplementContent}
        onChangeText={(text) => {
          setSupplementContent(text);
          editCompletedHandler?.(text);
        }}
        style={styles.input}
      />
      <View style={styles.line}>
        <Text
          aria-hidden={!showWarningTxt}
          style={[styles.note, styles.warning, !showWarningTxt && styles.invisible]}
        >
          {`不能超过 ${maxContentLength} 字`}
        </Text>
        <Text style={[styles.note, showWarningTxt && styles.warning]}>
          {`${supplementContent.length}/${maxContentLength}`}
        </Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: {
    marginBottom: 14,
    padding: 12,
    borderRadius: radii.button,
    backgroundColor: PAGE_GROUND,
  },
  input: {
    ...fonts.regular,
    minHeight: 84,
    padding: 0,
    fontSize: 14,
    lineHeight: 21,
    color: FONT_BLACK,
    outlineStyle: 'solid',
    outlineWidth: 0,
    textAlignVertical: 'top',
  },
  line: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 8 },
  note: { ...fonts.regular, fontSize: 12, color: FONT_LIGHT_BLACK },
  warning: { color: FONT_RED },
  invisible: { opacity: 0 },
});
