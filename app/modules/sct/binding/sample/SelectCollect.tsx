import { useState } from 'react';
import { RadioGroup } from '@/components/choices/RadioGroup';
import { FormPage } from '@/components/forms/FormPage';
import { sctStore } from '@/core/stores/SctStore';
import { handleBindPersonNext } from '../handleBindPersonNext';

const options = [
  { label: '已完成采集', value: true },
  { label: '未完成采集', value: false },
];

export const SelectCollect = () => {
  const [collected, setCollected] = useState<boolean>();
  const goOn = () => {
    if (!collected) sctStore.setBindingSctData({ collectDate: null });
    return handleBindPersonNext({ currentField: 'collected' });
  };
  return (
    <FormPage
      title="是否已完成采集？"
      note="正确采集样本后，需立即回寄"
      main={{ onPress: goOn, isReady: collected !== undefined }}
    >
      <RadioGroup
        type="noIdRadio"
        list={options}
        onChange={({ value }) => {
          setCollected(value);
          sctStore.setBindingSctData({ collected: value });
        }}
      />
    </FormPage>
  );
};
