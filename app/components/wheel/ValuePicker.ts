import { appConstants } from '@/core/constants';
import type { Entry, WheelData } from './wheelData';
import { wheelOverlay } from './wheelOverlay';

const { numSingleColumn, numMultiColumn, strSingleColumn, strMultiColumn } =
  appConstants.pickerType;

/** A wheel of numbers (one for each unit) or of texts, as the service sets it up. */
interface WheelConfiguration {
  id?: string;
  unit?: string | null;
  minLimit?: number;
  maxLimit?: number;
  /** The step. From 0.5 on one wheel holds the values, below it whole numbers and fractions. */
  precision?: number | null;
  defaultNumberPosition?: number;
  rollerElements?: string[];
  defaultStringPosition?: string;
}

export interface ValuePickerOptions {
  title?: string;
  /** Shown as it is; otherwise `type` says how to build the wheels from `configData`. */
  pickerData?: WheelData;
  selectedValue?: Entry[];
  type?: number;
  configData?: WheelConfiguration[];
  /** The id of the unit to start at, or the text. */
  defaultOptionValue?: string | null;
  onPickerConfirm: (selection: string[]) => void;
  onPickerCancel?: (selection: string[]) => void;
}

const getPrecision = ({ precision }: WheelConfiguration) =>
  precision && precision > 0 ? precision : 1;

const countDecimals = (value: number) => {
  const [digits, exponent] = String(value).split('e-');
  return (digits.split('.')[1]?.length ?? 0) + Number(exponent ?? 0);
};

/** Adds decimals without the rounding errors of binary fractions. */
export const accAdd = (a = 0, b = 0) => {
  const scale = 10 ** Math.max(countDecimals(a), countDecimals(b));
  return (Math.round(a * scale) + Math.round(b * scale)) / scale;
};

const getNumbers = (from: number, to: number, step: number) => {
  const numbers: number[] = [];
  for (let value = from; value <= to; value = accAdd(value, step)) numbers.push(value);
  return numbers;
};

const getFractions = (precision: number, unit: string) => {
  const digits = countDecimals(precision) === 1 ? 1 : 2;
  const scale = 10 ** digits;
  const step = Math.max(1, Math.trunc(Number((precision * scale).toFixed(6))));
  return getNumbers(0, scale - 1, step).map(
    (value) => `.${String(value).padStart(digits, '0')}${unit}`,
  );
};

/** One wheel of values, or whole numbers linked to fractions that carry the unit. */
export const formatData = (configuration: WheelConfiguration, unit = '') => {
  const { minLimit = 0, maxLimit = 0 } = configuration;
  const precision = getPrecision(configuration);
  if (precision >= 0.5) return getNumbers(minLimit, maxLimit, precision);
  const fractions = getFractions(precision, unit);
  return getNumbers(minLimit, maxLimit, 1)
    .filter((value) => value < maxLimit)
    .map((value) => ({ [value]: fractions }));
};

export const getDataSource = (
  type?: number,
  configurations: WheelConfiguration[] = [],
): WheelData => {
  const [first] = configurations;
  const isSeveral = configurations.length > 1;
  if (!first) return [];
  if (type === numSingleColumn && !isSeveral) {
    const unit = first.unit ?? '';
    const values = formatData(first, unit);
    return getPrecision(first) < 0.5 ? values : values.map((value) => `${value}${unit}`);
  }
  if (type === numMultiColumn && isSeveral) {
    return configurations.map((configuration) => ({
      [configuration.unit ?? '']: formatData(configuration),
    }));
  }
  if (type === strSingleColumn && !isSeveral) return first.rollerElements ?? [];
  if (type === strMultiColumn && isSeveral) {
    return configurations.map(({ rollerElements }) => rollerElements ?? []);
  }
  return [];
};

export const getDefaultPosition = ({
  type,
  configData = [],
  defaultOptionValue,
}: Pick<ValuePickerOptions, 'type' | 'configData' | 'defaultOptionValue'>): Entry[] => {
  const [first] = configData;
  const isSeveral = configData.length > 1;
  if (!first) return [];
  if (type === numSingleColumn && !isSeveral) {
    return [`${first.defaultNumberPosition ?? ''}${first.unit ?? ''}`];
  }
  if (type === numMultiColumn && isSeveral) {
    const preset = defaultOptionValue && configData.find(({ id }) => id === defaultOptionValue);
    return preset
      ? [preset.unit ?? '', preset.defaultNumberPosition ?? '']
      : [first.unit ?? '', first.minLimit ?? ''];
  }
  if (type === strSingleColumn && !isSeveral) {
    return [(defaultOptionValue && first.defaultStringPosition) || first.rollerElements?.[0] || ''];
  }
  if (type === strMultiColumn && isSeveral) {
    return configData.map(({ rollerElements }) => rollerElements?.[0] ?? '');
  }
  return [];
};

/**
 * Wheels of numbers or texts. Run `init` before every `show`: all pickers of the app share one
 * panel.
 */
export const ValuePicker = {
  init(options: ValuePickerOptions) {
    const { pickerData, selectedValue, type, configData } = options;
    wheelOverlay.init({
      title: options.title,
      data: pickerData?.length ? pickerData : getDataSource(type, configData),
      selection: selectedValue?.length ? selectedValue : getDefaultPosition(options),
      maxLength: 7,
      onConfirm: options.onPickerConfirm,
      onCancel: options.onPickerCancel,
    });
  },
  show(onShown?: () => void) {
    wheelOverlay.show();
    onShown?.();
  },
  hide: wheelOverlay.hide,
};
