import { useState } from 'react';
import { RadioGroup } from '@/components/choices/RadioGroup';
import { FormPage } from '@/components/forms/FormPage';
import { appConstants } from '@/core/constants';
import { sctStore } from '@/core/stores/SctStore';
import { navigator } from '@/navigation/navigator';
import { handleBindPersonNext } from '../handleBindPersonNext';

interface Relation {
  label: string;
  value: string;
}

const other = { label: '其他', value: 'other' };

const accept = (identity?: string) => {
  if (identity === 'family') {
    navigator.push('sct/bind/genetic-comparison/select-family');
    return undefined;
  }
  sctStore.setBindingSctData({ appellation: identity === other.value ? null : identity });
  return handleBindPersonNext({ currentField: 'appellation' });
};

const RelationStep = ({ title, list }: { title: string; list: Relation[] }) => {
  const [identity, setIdentity] = useState<string>();
  return (
    <FormPage title={title} main={{ onPress: () => accept(identity), isReady: !!identity }}>
      <RadioGroup type="noIdRadio" list={list} onChange={({ value }) => setIdentity(value)} />
    </FormPage>
  );
};

/** Who the tested person is to the user. */
export const ChooseRelation = () => (
  <RelationStep
    title="检测人身份"
    list={[{ label: '本人', value: 'me' }, { label: '家人', value: 'family' }, other]}
  />
);

const relatives = Object.entries(appConstants.bindAppellationCN)
  .filter(([value]) => value !== 'me')
  .map(([value, label]) => ({ value, label }));

export const SelectFamily = () => <RelationStep title="选择家人" list={[...relatives, other]} />;
