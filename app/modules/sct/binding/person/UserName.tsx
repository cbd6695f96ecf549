import { getNameLegitimacy } from '@/core/api/persons';
import { sctStore } from '@/core/stores/SctStore';
import { handleBindPersonNext } from '../handleBindPersonNext';
import { NameStep } from './NameStep';

const check = async (name: string) => {
  const { success, msg } = (await getNameLegitimacy(name)).data;
  return success === false ? msg || '请重新填写' : undefined;
};

const accept = (userName: string) => {
  sctStore.setBindingSctData({ name: userName.trim() });
  return handleBindPersonNext({
    currentField: 'person',
    childField: 'name',
    params: { userName },
  });
};

export const UserName = () => (
  <NameStep
    title="填写检测人姓名"
    placeholder="检测人姓名"
    start={sctStore.bindingSctData.name}
    maxWidth={32}
    errors={{
      emoji: '暂不支持 emoji，请重新填写',
      width: '输入的名字过长，请重新填写',
    }}
    check={check}
    onAccept={accept}
  />
);
