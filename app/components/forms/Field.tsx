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

interface RowProps extends Pick<FieldProps, 'title' | 'errorStr' | 'hasLine'> {
  isFocused?: boolean;
  children: ReactNode;
}

/** A row of a form with its title, its line and the error below, whatever stands in it. */
export const FieldRow = ({ title, errorStr, hasLine = true, isFocused, children }: RowProps) => {
  const lineColor = errorStr ? FONT_RED : isFocused ? ACTION_BLUE : LINE;
  return (
    <View>
      {!!title && <Text style={styles.title}>{title}</Text>}
      <View style={styles.row}>{children}</View>
      {hasLine && <View style={[styles.line, { backgroundColor: lineColor }]} />}
      <FieldError text={errorStr} />
    </View>
  );
};

/** A row with a text field. */
export const Field = ({ title, errorStr, hasLine, before, after, ...input }: FieldProps) => {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <FieldRow title={title} errorStr={errorStr} hasLine={hasLine} isFocused={isFocused}>
      {before}
      <Input
        accessibilityLabel={title || input.placeholder}
        {...input}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
      />
      {after}
    </FieldRow>
  );
};

const styles = StyleSheet.create({
  title: { ...fonts.regular, paddingTop: 8, fontSize: 13, lineHeight: 20, color: FONT_LIGHT_BLACK },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  line: { height: 1 },
});
