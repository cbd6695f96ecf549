import { useRef, useState } from 'react';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { Field } from '../forms/Field';
import { IconBtn } from '../navigationBar/IconBtn';
import { FONT_LIGHT_BLACK, fonts } from '../tokens';
import { StepPage } from './StepPage';

export interface IdInfo {
  name: string;
  idNumber: string;
}

/** Area, birthday, order, check digit: the service knows whether they belong together. */
const numberLayout = /^[1-9]\d{5}(18|19|20)\d{2}(0[1-9]|1[0-2])(0[1-9]|[12]\d|3[01])\d{3}[\dXx]$/;

export const checkIdInfo = ({ name, idNumber }: IdInfo) => {
  const { length } = name.trim();
  return {
    name: length < 2 || length > 20 ? '请输入2-20个字符的姓名' : '',
    idNumber: numberLayout.test(idNumber) ? '' : '请输入正确的身份证号',
  };
};

interface Props {
  initialIdInfo?: IdInfo;
  onNext: (idInfo: IdInfo) => void;
  onClose: () => void;
}

export const IdInputStep = ({ initialIdInfo, onNext, onClose }: Props) => {
  const [idInfo, setIdInfo] = useState(initialIdInfo ?? { name: '', idNumber: '' });
  const [errors, setErrors] = useState({ name: '', idNumber: '' });
  const numberField = useRef<TextInput>(null);

  const change = (field: keyof IdInfo) => (text: string) => {
    setIdInfo({ ...idInfo, [field]: field === 'idNumber' ? text.toUpperCase() : text });
    setErrors({ ...errors, [field]: '' });
  };
  const submit = () => {
    const found = checkIdInfo(idInfo);
    setErrors(found);
    if (found.name || found.idNumber) return;
    onNext({ name: idInfo.name.trim(), idNumber: idInfo.idNumber });
  };

  return (
    <>
      <StepPage title="实名安全认证" buttons={[{ text: '下一步', onPress: submit }]}>
        <Text style={styles.hint}>请输入核对无误的信息，我们将保密您的一切敏感隐私</Text>
        <Field
          title="真实姓名"
          placeholder="请输入真实姓名"
          value={idInfo.name}
          errorStr={errors.name}
          maxLength={20}
          returnKeyType="next"
          submitBehavior="submit"
          onChangeText={change('name')}
          onSubmitEditing={() => numberField.current?.focus()}
        />
        <Field
          ref={numberField}
          title="18位身份证号码"
          placeholder="请输入身份证号"
          value={idInfo.idNumber}
          errorStr={errors.idNumber}
          maxLength={18}
          autoCapitalize="characters"
          autoCorrect={false}
          returnKeyType="done"
          onChangeText={change('idNumber')}
        />
      </StepPage>
      <View style={styles.close}>
        <IconBtn icon="ic_26_close" size={22} color={FONT_LIGHT_BLACK} handlePress={onClose} />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  hint: {
    ...fonts.regular,
    marginVertical: 16,
    fontSize: 13,
    lineHeight: 20,
    color: FONT_LIGHT_BLACK,
  },
  close: { position: 'absolute', top: 16, right: 16 },
});
