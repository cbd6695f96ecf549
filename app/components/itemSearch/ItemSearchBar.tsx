import { Keyboard, Pressable, StyleSheet } from 'react-native';
import { TextButton } from '@/components/navigationBar/TextButton';
import { SearchField } from '@/components/SearchField';
import { PURE_WHITE, spacing } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { navigator } from '@/navigation/navigator';

interface Props {
  changeText: (text: string) => void;
  resetText: () => void;
  autoFocus?: boolean;
  /** Shows while the field is empty. */
  defaultValue?: string;
  maxLength?: number;
}

/** Takes the place of the navigation bar; its button leaves the search. */
export const ItemSearchBar = ({
  changeText,
  resetText,
  autoFocus = true,
  defaultValue = '搜索',
  maxLength = 250,
}: Props) => (
  <Pressable accessible={false} onPress={Keyboard.dismiss} style={styles.bar}>
    <SearchField
      autoFocus={autoFocus}
      maxLength={maxLength}
      placeholder={defaultValue}
      onChangeText={changeText}
    />
    <TextButton
      text="取消"
      onPress={() => {
        resetText();
        navigator.pop();
      }}
    />
  </Pressable>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.lg,
    height: appConstants.secondaryHeaderHeight,
    paddingTop: appConstants.statusBarHeight,
    paddingHorizontal: spacing.lg,
    backgroundColor: PURE_WHITE,
  },
});
