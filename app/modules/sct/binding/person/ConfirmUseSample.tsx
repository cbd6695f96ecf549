import { StyleSheet, Text } from 'react-native';
import { FormPage } from '@/components/forms/FormPage';
import { spacing, textStyles } from '@/components/tokens';
import { navigator } from '@/navigation/navigator';
import { choosePerson } from '../bindingData';
import { handleBindPersonNext } from '../handleBindPersonNext';
import type { BindablePerson } from './bindablePersons';
import { PersonLine } from './PersonLine';

/** Asks whether the new test may run on a sample that was saved earlier. */
export const ConfirmUseSample = ({ personInfo }: { personInfo: BindablePerson }) => {
  const { basic, overrideBarcodes } = personInfo;

  const handlePress = async (useOldSample: boolean) => {
    choosePerson(
      personInfo,
      useOldSample
        ? { useOldSample, authorize: 1, openAncestryFunction: basic?.openGeneRelationship }
        : {},
    );
    if (overrideBarcodes?.length) {
      navigator.push('sct/bind/replace-check', {
        personInfo,
        ...(useOldSample && { reusePersonInfo: true }),
      });
    } else if (useOldSample) navigator.push('sct/bind/check');
    else await handleBindPersonNext({ currentField: 'person' });
  };

  return (
    <FormPage
      title="是否使用"
      main={{ text: '使用', onPress: () => handlePress(true) }}
      other={{ text: '不用', onPress: () => handlePress(false) }}
    >
      <PersonLine person={basic}>
        <Text style={textStyles.secondary}>绑定成功</Text>
      </PersonLine>
      <Text style={styles.message}>使用「已保存样本」检测，无需重采，检测更快</Text>
      <Text style={textStyles.secondary}>
        注：您曾在绑定检测时，选择同意保存样本，所以可以通过「已保存样本」进行检测，无需重采，检测更快。
      </Text>
    </FormPage>
  );
};

const styles = StyleSheet.create({
  message: { ...textStyles.body, marginTop: spacing.xl, marginBottom: spacing.sm },
});
