import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { spacing, textStyles } from '@/components/tokens';
import { openUrl } from '@/platform/systemLinks';
import type { Reference } from '../types';
import { FoldedList } from '../widgets/FoldedList';

interface Props {
  list?: Reference[];
  nameStyle: StyleProp<TextStyle>;
  /** Shows all of them at once. */
  noBtn?: boolean;
  titleStyle?: StyleProp<TextStyle>;
}

/** The literature behind an item. */
export const ReferenceList = ({ list = [], nameStyle, noBtn = false, titleStyle }: Props) =>
  list.length > 0 && (
    <View style={styles.list}>
      <Text style={[textStyles.list_title, titleStyle]}>【参考文献】</Text>
      <FoldedList
        list={list}
        maxShowNumber={noBtn ? list.length : 5}
        renderItem={({ name, title, press, url }, index) => {
          const address = url?.trim();
          return (
            <Text
              key={index}
              accessibilityRole={address ? 'link' : undefined}
              allowFontScaling={false}
              onPress={address ? () => void openUrl(address).catch(() => {}) : undefined}
              style={textStyles.note}
            >
              {index + 1}.<Text style={nameStyle}>{name}</Text>
              {title}
              {press}
            </Text>
          );
        }}
      />
    </View>
  );

const styles = StyleSheet.create({ list: { gap: spacing.sm } });
