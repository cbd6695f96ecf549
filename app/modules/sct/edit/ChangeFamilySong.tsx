import { hasEmoji } from '@/core/utils';
import { findSensitiveWord } from '../sensitiveWords';
import { TextEdit } from './TextEdit';

interface Props {
  personId: string;
  familySong?: unknown;
}

/** The poem whose characters name the generations of a family, one after the other. */
export const ChangeSctName = ({ personId, familySong }: Props) => (
  <TextEdit
    title="字辈歌"
    personId={personId}
    field="familySong"
    given={familySong}
    placeholder="字辈歌至少需填写两个字，才可能匹配到家族线索，填写得越多匹配越准确"
    multiline
    findError={(text) => (hasEmoji(text) ? '暂不支持 emoji，请重新填写' : undefined)}
    // A poem can be taken back, but not be cut to one character.
    isAcceptable={({ length }, start) => length >= 2 || (!!start && length === 0)}
    check={findSensitiveWord}
  />
);
