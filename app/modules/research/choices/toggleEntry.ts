import type { OptionEntry } from '@/components/choices/optionEntry';

export const isSelected = (selectedList: OptionEntry[], { id }: OptionEntry) =>
  selectedList.some((entry) => entry.id === id);

/** The entries chosen after a tap, in the order in which they were. */
export const toggleEntry = (selectedList: OptionEntry[], entry: OptionEntry) =>
  isSelected(selectedList, entry)
    ? selectedList.filter(({ id }) => id !== entry.id)
    : [...selectedList, entry];
