import { useAppSelector } from '@/core/state/store';
import { sctStore } from '@/core/stores/SctStore';
import { findSensitiveWord } from '../../sensitiveWords';
import { handleBindPersonNext } from '../handleBindPersonNext';
import { isOptional } from '../steps';
import { NameStep } from './NameStep';

const goOn = () => handleBindPersonNext({ currentField: 'person', childField: 'surname' });

/** For a surname that is not the first character of the name. */
export const SurName = () => {
  const canSkip = useAppSelector(({ user }) =>
    isOptional(user.checkProgressInfo.configs, 'surname'),
  );
  return (
    <NameStep
      title="填写姓氏"
      note="这能帮助我们为您找寻祖源的故事，姓氏的故事。"
      label="姓氏"
      placeholder="检测人姓氏"
      start={sctStore.bindingSctData.surname}
      maxWidth={12}
      errors={{
        emoji: '暂不支持 emoji， 请重新填写',
        width: '输入的姓氏过长，请重新填写',
      }}
      check={findSensitiveWord}
      onAccept={(text) => {
        sctStore.setBindingSctData({ surname: text.trim() });
        return goOn();
      }}
      onSkip={canSkip ? goOn : undefined}
    />
  );
};
