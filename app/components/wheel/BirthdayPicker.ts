import type { Entry, LinkedEntry } from './wheelData';
import { wheelOverlay } from './wheelOverlay';

interface BirthdayPickerOptions {
  title?: string;
  /** The chosen year, month and day, as in "1986年", "1月", "1日". */
  onPickerConfirm: (selection: string[]) => void;
  birthday?: Entry[];
}

const FIRST_YEAR = 1900;

const count = (from: number, to: number, unit: string) =>
  Array.from({ length: to - from + 1 }, (_, index) => `${from + index}${unit}`);

const getMonths = (year: number): LinkedEntry[] =>
  count(1, 12, '月').map((month, index) => ({
    [month]: count(1, new Date(year, index + 1, 0).getDate(), '日'),
  }));

export const createDateData = (): LinkedEntry[] => {
  // Years of one kind share their months, so that the wheels see the same entries.
  const [leap, common] = [getMonths(2000), getMonths(2001)];
  return count(FIRST_YEAR, new Date().getFullYear(), '年').map((year) => {
    const isLeap = new Date(Number.parseInt(year, 10), 2, 0).getDate() === 29;
    return { [year]: isLeap ? leap : common };
  });
};

const getLabels = (date: Date) => [
  `${date.getFullYear()}年`,
  `${date.getMonth() + 1}月`,
  `${date.getDate()}日`,
];

const onPickerSelect = (selection: string[]) => {
  const [year, month, day] = selection.map((entry) => Number.parseInt(entry, 10));
  const today = new Date();
  if (new Date(year, month - 1, day) > today) wheelOverlay.select(getLabels(today));
};

/** Wheels for a date up to today. Run `init` before every `show`, as with `ValuePicker`. */
export const BirthdayPicker = {
  init({
    title = '出生日期',
    onPickerConfirm,
    birthday = ['1986年', '1月', '1日'],
  }: BirthdayPickerOptions) {
    wheelOverlay.init({
      title,
      data: createDateData(),
      selection: birthday,
      maxLength: 6,
      onConfirm: onPickerConfirm,
      onSelect: onPickerSelect,
    });
  },
  show: wheelOverlay.show,
  hide: wheelOverlay.hide,
};
