import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ACTION_BLUE, FONT_LIGHT_BLACK, FONT_RED, fonts, LINE } from '../tokens';
import { FieldError } from './FieldError';
import { Input, type InputProps } from './Input';

export interface FieldProps extends Omit<InputProps, 'onFocus' | 'onBlur'> {
  title?: string;
  errorStr?: string;
  hasLine?: boolean;
  /** Left and right of the text. */
  before?: ReactNode;
  after?: ReactNode;
}

/** A row of a form: the text field with its line and the error below. */
export const Field = ({ title, errorStr, hasLine = true, before, after, ...input }: FieldProps) => {
  const [isFocused, setIsFocused] = useState(false);
  const lineColor = errorStr ? FONT_RED : isFocused ? ACTION_BLUE : LINE;
  return (
    <View>
      {!!title && <Text style={styles.title}>{title}</Text>}
      <View style={styles.row}>
        {before}
        <Input
          accessibilityLabel={title || input.placeholder}
          {...input}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
        />
        {after}
      </View>
      {hasLine && <View style={[styles.line, { backgroundColor: lineColor }]} />}
      <FieldError text={errorStr} />
    </View>
  );
};

const styles = StyleSheet.create({
  title: { ...fonts.regular, paddingTop: 8, fontSize: 13, lineHeight: 20, color: FONT_LIGHT_BLACK },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  line: { height: 1 },
});
