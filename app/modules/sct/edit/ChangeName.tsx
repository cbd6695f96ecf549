import { getNameLegitimacy } from '@/core/api/persons';
import { checkBeyondMaxWord, hasEmoji } from '@/core/utils';
import { TextEdit } from './TextEdit';

const findError = (name: string) => {
  if (checkBeyondMaxWord(name.trim(), 32)) return '输入的名字过长，请重新填写';
  return hasEmoji(name) ? '暂不支持 emoji，请重新填写' : undefined;
};

const check = async (name: string) => {
  if (!name) return '没有输入名字，请重新填写';
  const { success, msg } = (await getNameLegitimacy(name)).data;
  return success === false ? msg || '名字不可用，请重新填写' : undefined;
};

export const ChangeSctName = ({ personId, sctName }: { personId: string; sctName?: unknown }) => (
  <TextEdit
    title="检测人姓名"
    personId={personId}
    field="name"
    given={sctName}
    findError={findError}
    check={check}
  />
);
