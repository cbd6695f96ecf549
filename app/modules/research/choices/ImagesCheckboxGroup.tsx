import { useState } from 'react';
import { View } from 'react-native';
import type { OptionEntry } from '@/components/choices/optionEntry';
import { ImagesChoice, imagesGrid } from './ImagesChoice';
import { isSelected, toggleEntry } from './toggleEntry';

interface Props {
  list: OptionEntry[];
  /** What is chosen at first. */
  defaultValue?: OptionEntry[];
  onChange: (selectedList: OptionEntry[]) => void;
}

/** Several choices among pictures. */
export const ImagesCheckboxGroup = ({ list, defaultValue = [], onChange }: Props) => {
  const [selectedList, setSelectedList] = useState(defaultValue);
  return (
    <View style={imagesGrid}>
      {list.map((entry) => (
        <ImagesChoice
          key={entry.id}
          {...entry}
          role="checkbox"
          checked={isSelected(selectedList, entry)}
          onChange={() => {
            const next = toggleEntry(selectedList, entry);
            setSelectedList(next);
            onChange(next);
          }}
        />
      ))}
    </View>
  );
};
