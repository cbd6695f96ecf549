import { ValuePicker } from '@/components/wheel/ValuePicker';
import { nationList } from '../../nationList';

interface Options {
  /** Receives the one chosen name in a list. */
  onPickerConfirm: (selection: string[]) => void;
  nation?: string;
}

/** The wheel of ethnic groups. Run `init` before every `show`: all wheels share one panel. */
export const NationPicker = {
  init({ onPickerConfirm, nation = nationList[0] }: Options) {
    ValuePicker.init({
      title: '民族',
      pickerData: nationList,
      selectedValue: [nation],
      onPickerConfirm,
    });
  },
  show: () => ValuePicker.show(),
  hide: ValuePicker.hide,
};
