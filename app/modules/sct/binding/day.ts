import { BirthdayPicker } from '@/components/wheel/BirthdayPicker';
import { formatDate } from '@/core/utils';

/** As the date wheel shows it: "1986年", "1月", "1日". */
export const toLabels = (day: Date | number) =>
  ['yyyy年', 'MM月', 'dd日'].map((pattern) => formatDate(day, pattern, false));

/** Lets the user choose a day. Passes on when it begins in the phone's time zone. */
export const pickDay = (onPick: (time: number) => void, selection?: string[], title?: string) => {
  BirthdayPicker.init({
    title,
    birthday: selection,
    onPickerConfirm: (labels) => {
      const [year, month, day] = labels.map((label) => Number.parseInt(label, 10));
      onPick(new Date(year, month - 1, day).getTime());
    },
  });
  BirthdayPicker.show();
};
