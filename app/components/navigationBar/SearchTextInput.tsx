import { StyleSheet } from 'react-native';
import { SearchField } from '../SearchField';

export interface SearchTextInputProps {
  changeText?: (text: string) => void;
  placeholder?: string;
}

export const SearchTextInput = ({ changeText, placeholder }: SearchTextInputProps) => (
  <SearchField autoFocus placeholder={placeholder} onChangeText={changeText} style={styles.field} />
);

const styles = StyleSheet.create({ field: { height: 32, marginHorizontal: 16 } });
