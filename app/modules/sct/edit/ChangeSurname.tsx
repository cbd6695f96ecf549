import { checkBeyondMaxWord, hasEmoji } from '@/core/utils';
import { findSensitiveWord } from '../sensitiveWords';
import { TextEdit } from './TextEdit';

const findError = (surname: string) => {
  if (checkBeyondMaxWord(surname.trim(), 12)) return '输入的姓氏过长，请重新填写';
  return hasEmoji(surname) ? '暂不支持 emoji， 请重新填写' : undefined;
};

interface Props {
  personId: string;
  sctSurname?: unknown;
}

export const ChangeSctSurname = ({ personId, sctSurname }: Props) => (
  <TextEdit
    title="姓氏"
    personId={personId}
    field="surname"
    given={sctSurname}
    placeholder="填写姓氏"
    findError={findError}
    check={async (surname) => (surname ? findSensitiveWord(surname) : '没有输入姓氏，请重新填写')}
  />
);
