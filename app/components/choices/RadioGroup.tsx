import { useState } from 'react';
import { View } from 'react-native';
import { appConstants } from '@/core/constants';
import type { OptionEntry } from './optionEntry';
import { Radio } from './Radio';

interface Props<Entry> {
  list: Entry[];
  /** What is chosen at first: an id, or a value in a list of plain values. */
  defaultValue?: OptionEntry['value'];
  onChange: (entry: Entry) => void;
  /** The words of the user's own that go with the choice. */
  supplement?: string;
  supplementaryHandle?: (text: string) => void;
  /** Options of a question differ by `id`, plain ones ("noIdRadio") by `value`. */
  type?: 'questionnaireRadio' | 'noIdRadio';
}

/** One choice among texts. It keeps the choice itself, begun from `defaultValue`. */
export const RadioGroup = <Entry extends OptionEntry>({
  list,
  defaultValue,
  onChange,
  supplement,
  supplementaryHandle,
  type = 'questionnaireRadio',
}: Props<Entry>) => {
  const [selected, setSelected] = useState(defaultValue);
  const getKey = ({ id, value }: Entry) => (type === 'noIdRadio' ? value : id);

  return (
    <View accessibilityRole="radiogroup">
      {list.map((entry, index) => (
        <Radio
          key={index}
          radioInfo={entry}
          checked={selected !== undefined && getKey(entry) === selected}
          disable={entry.disable}
          show={entry.behavior === appConstants.questionOptionBehavior.supplementary}
          onChange={() => {
            onChange(entry);
            setSelected(getKey(entry));
          }}
          supplement={supplement}
          supplementaryHandle={supplementaryHandle}
        />
      ))}
    </View>
  );
};
