import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { appConstants } from '@/core/constants';
import { FONT_BLACK, FONT_GRAY, fonts, LINE } from '../tokens';
import { BirthdayPicker } from '../wheel/BirthdayPicker';
import { ValuePicker, type ValuePickerOptions } from '../wheel/ValuePicker';

const { numSingleColumn, numMultiColumn, strMultiColumn } = appConstants.pickerType;

const samples: [string, Omit<ValuePickerOptions, 'onPickerConfirm'>][] = [
  [
    '身高',
    {
      type: numSingleColumn,
      configData: [
        { unit: 'cm', minLimit: 81, maxLimit: 230, precision: 1, defaultNumberPosition: 170 },
      ],
    },
  ],
  [
    '体重',
    {
      type: numSingleColumn,
      configData: [
        { unit: 'Kg', minLimit: 20, maxLimit: 200, precision: 0.1, defaultNumberPosition: 65.5 },
      ],
    },
  ],
  [
    '饮水量',
    {
      type: numMultiColumn,
      configData: [
        { id: '1', unit: '升', minLimit: 0, maxLimit: 5, precision: 0.25 },
        { id: '2', unit: '杯', minLimit: 1, maxLimit: 20, precision: 1, defaultNumberPosition: 8 },
      ],
      defaultOptionValue: '2',
    },
  ],
  [
    '作息',
    {
      type: strMultiColumn,
      configData: [
        { rollerElements: ['工作日', '周末', '假期'] },
        { rollerElements: ['早上', '中午', '下午', '晚上'] },
        { rollerElements: ['跑步', '游泳', '瑜伽', '骑车', '在公园里散步和拉伸'] },
      ],
    },
  ],
  [
    '过敏反应',
    {
      pickerData: [
        { 皮肤: ['瘙痒', '红疹', '荨麻疹', '水肿'] },
        { 呼吸: ['喷嚏', '咳嗽', '气喘'] },
        { 眼睛: ['流泪', '发红'] },
      ],
      selectedValue: ['呼吸', '咳嗽'],
    },
  ],
];

/** Every picker opens the same panel. */
export const Wheels = () => {
  const [chosen, setChosen] = useState<Record<string, string>>({});
  useEffect(() => ValuePicker.hide, []);

  const renderRow = (name: string, open: (keep: (selection: string[]) => void) => void) => (
    <Pressable
      key={name}
      accessibilityRole="button"
      onPress={() =>
        open((selection) => setChosen((all) => ({ ...all, [name]: selection.join(' ') })))
      }
      style={styles.row}
    >
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.value}>{chosen[name] ?? '请选择'}</Text>
    </Pressable>
  );

  return (
    <View>
      {samples.map(([name, options]) =>
        renderRow(name, (keep) => {
          ValuePicker.init({ title: name, ...options, onPickerConfirm: keep });
          ValuePicker.show();
        }),
      )}
      {renderRow('出生日期', (keep) => {
        BirthdayPicker.init({ onPickerConfirm: keep });
        BirthdayPicker.show();
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: LINE,
  },
  name: { ...fonts.regular, fontSize: 16, color: FONT_BLACK },
  value: { ...fonts.regular, fontSize: 16, color: FONT_GRAY },
});
