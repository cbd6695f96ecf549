import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { ACTION_BLUE, fonts } from '@/components/tokens';
import { Field } from './Field';
import { Input, type InputProps } from './Input';

interface Props extends InputProps {
  onChangeText: (password: string) => void;
  title?: string;
  errorStr?: string;
}

/** Everything else goes to the text field: `autoComplete="new-password"`, for instance. */
export const InputPassword = ({ title, errorStr = '', ...props }: Props) => {
  const [isHidden, setIsHidden] = useState(true);
  const [isFocused, setIsFocused] = useState(false);
  return (
    <Field title={title} isFocused={isFocused} error={errorStr}>
      <Input
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="current-password"
        clearButtonMode="never"
        iptStyles={styles.password}
        {...props}
        secureTextEntry={isHidden}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={isHidden ? '显示密码' : '隐藏密码'}
        hitSlop={{ top: 12, bottom: 12, left: 12, right: 16 }}
        onPress={() => setIsHidden(!isHidden)}
      >
        <Text style={styles.toggle}>{isHidden ? '显示' : '隐藏'}</Text>
      </Pressable>
    </Field>
  );
};

const styles = StyleSheet.create({
  password: { fontSize: 16 },
  toggle: { ...fonts.regular, marginLeft: 12, fontSize: 14, color: ACTION_BLUE },
});
