import { type RefObject, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Field } from '@/components/forms/Field';
import { IconFont } from '@/components/IconFont';
import { FONT_BLACK, FONT_LIGHT_BLACK, fonts, LINE } from '@/components/tokens';
import type { NationCode } from '@/core/api/login';
import { appConstants } from '@/core/constants';
import { toPhoneDigits } from '@/core/utils';
import { navigator } from '@/navigation/navigator';

const errorTexts = {
  phoneError: '请输入正确的手机号',
  noRegister: '手机号未注册',
  register: '该手机号已注册，请直接登录',
  none: '',
};

export type PhoneErrorType = keyof typeof errorTexts;

interface Props {
  nationCode: NationCode;
  onChangeText: (phoneNumber: string) => void;
  changeNationCode?: (code: number) => void;
  /** The number that the field starts with, and takes over when it changes. */
  defaultValue?: string;
  placeholder?: string;
  title?: string;
  errorType?: PhoneErrorType;
  editable?: boolean;
  autoFocus?: boolean;
  isCheck?: boolean;
  /** The field that receives the focus once the number is complete. */
  next?: RefObject<{ focus(): void } | null>;
}

export const InputTelephone = ({
  nationCode,
  onChangeText,
  changeNationCode,
  defaultValue = '',
  placeholder,
  title,
  errorType = 'none',
  editable = true,
  autoFocus = true,
  isCheck,
  next,
}: Props) => {
  const [phoneNumber, setPhoneNumber] = useState(defaultValue);
  const [given, setGiven] = useState(defaultValue);
  if (given !== defaultValue) {
    setGiven(defaultValue);
    setPhoneNumber(defaultValue);
  }

  const isChina = Number(nationCode) === appConstants.chinaNationCode.code;
  const maxLength = isChina ? 11 : 16;
  const change = (text: string) => {
    const digits = toPhoneDigits(text, nationCode);
    if (digits.length > Math.max(maxLength, phoneNumber.length)) return;
    setPhoneNumber(digits);
    onChangeText(digits);
    if (isChina && digits.length === maxLength && phoneNumber.length < maxLength) {
      next?.current?.focus();
    }
  };

  return (
    <Field
      title={title}
      errorStr={errorTexts[errorType]}
      hasLine={editable}
      value={phoneNumber}
      placeholder={placeholder}
      editable={editable}
      autoFocus={autoFocus}
      isCheck={isCheck}
      keyboardType="number-pad"
      textContentType="telephoneNumber"
      autoComplete="tel"
      returnKeyType={next ? 'next' : 'done'}
      clearButtonMode="never"
      submitBehavior={next ? 'submit' : 'blurAndSubmit'}
      onChangeText={change}
      onSubmitEditing={() => next?.current?.focus()}
      before={
        <>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`国家或地区代码 +${nationCode}`}
            disabled={!changeNationCode}
            hitSlop={{ top: 8, bottom: 8, left: 16 }}
            onPress={() => navigator.push('CHOICE_NATION', { changeNationCode })}
            style={styles.nation}
          >
            <Text style={styles.code}>+{nationCode}</Text>
            <View style={styles.arrow}>
              <IconFont name="ic_20_arrow_small" size={20} color={FONT_LIGHT_BLACK} />
            </View>
          </Pressable>
          <View style={styles.divider} />
        </>
      }
    />
  );
};

const styles = StyleSheet.create({
  nation: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  code: { ...fonts.medium, fontSize: 16, color: FONT_BLACK },
  arrow: { transform: [{ rotate: '90deg' }] },
  divider: { width: 1, height: 16, marginLeft: 6, marginRight: 12, backgroundColor: LINE },
});
