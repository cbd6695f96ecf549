import { useState } from 'react';
import { Field, type FieldProps } from '@/components/forms/Field';
import { FieldButton } from '@/components/forms/FieldButton';

interface Props extends FieldProps {
  onChangeText: (password: string) => void;
}

export const InputPassword = (props: Props) => {
  const [isHidden, setIsHidden] = useState(true);
  return (
    <Field
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="current-password"
      clearButtonMode="never"
      {...props}
      secureTextEntry={isHidden}
      after={
        <FieldButton
          text={isHidden ? '显示' : '隐藏'}
          label={isHidden ? '显示密码' : '隐藏密码'}
          onPress={() => setIsHidden(!isHidden)}
        />
      }
    />
  );
};
