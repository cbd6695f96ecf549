import { useState } from 'react';
import { View } from 'react-native';
import type { OptionEntry } from '@/components/choices/optionEntry';
import { ImagesChoice, imagesGrid } from './ImagesChoice';

interface Props {
  list: OptionEntry[];
  /** What is chosen at first. */
  defaultId?: string;
  onChange: (entry: OptionEntry) => void;
}

/** One choice among pictures. */
export const ImagesRadioGroup = ({ list, defaultId, onChange }: Props) => {
  const [currentId, setCurrentId] = useState(defaultId);
  return (
    <View accessibilityRole="radiogroup" style={imagesGrid}>
      {list.map((entry) => (
        <ImagesChoice
          key={entry.id}
          {...entry}
          role="radio"
          checked={entry.id === currentId}
          onChange={(id) => {
            setCurrentId(id);
            onChange(entry);
          }}
        />
      ))}
    </View>
  );
};
