import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { IconFont } from '../IconFont';
import { FONT_BLACK } from '../tokens';
import { openSearch, type SearchModule } from './searchRoutes';

export interface SearchBtnProps {
  /** Only "report" can be searched from here. */
  searchModule: SearchModule;
  color?: string;
}

export const SearchBtn = memo(({ searchModule, color = FONT_BLACK }: SearchBtnProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="搜索"
    hitSlop={hitSlop}
    onPress={() => searchModule === 'report' && openSearch(searchModule)}
    style={styles.target}
  >
    <IconFont name="ic_26_search" size={26} color={color} />
  </Pressable>
));

const hitSlop = { top: 8, left: 20, bottom: 10, right: 12 };

const styles = StyleSheet.create({
  target: { width: 26, height: 26, justifyContent: 'flex-end' },
});
