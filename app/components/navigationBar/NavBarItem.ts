import type { TabPagesProps } from '../TabPages';
import type { ActionSheetBtnProps } from './ActionSheetBtn';
import type { AvatarBtnProps } from './AvatarBtn';
import type { AvatarTextProps } from './AvatarText';
import type { AvatarTextSwitchProps } from './AvatarTextSwitch';
import type { BackButtonProps } from './BackButton';
import type { BlueButtonProps } from './BlueButton';
import type { IconBtnProps } from './IconBtn';
import type { MenuBtnProps } from './MenuBtn';
import type { SearchBarProps } from './SearchBar';
import type { SearchBtnProps } from './SearchBtn';
import type { SearchTextInputProps } from './SearchTextInput';
import type { ShareBtnProps } from './ShareBtn';
import type { TextButtonProps } from './TextButton';

/** What can stand in the bar. Web pages send the same texts. */
export const NavBarItem = {
  none: 'none',
  placeholder: 'placeholder',
  blueButton: 'blueButton',
  textButton: 'textButton',
  avatar: 'avatar',
  back: 'back',
  search: 'search',
  primaryTitle: 'primaryTitle',
  avatarTextSwitch: 'avatarTextSwitch',
  changeBarcode: 'changeBarcode',
  share: 'share',
  shareButton: 'shareButton',
  actionSheet: 'actionSheet',
  menu: 'menu',
  iconBtn: 'iconBtn',
  searchTextInput: 'searchTextInput',
  avatarText: 'avatarText',
  searchBar: 'searchBar',
  scrollTab: 'scrollTab',
  title: 'title',
} as const;

export type NavBarItemKind = keyof typeof NavBarItem;

/** The properties that an item of a kind takes; the other kinds take none. */
export interface NavBarItemParams {
  blueButton: BlueButtonProps;
  textButton: TextButtonProps;
  avatar: AvatarBtnProps;
  back: BackButtonProps;
  search: SearchBtnProps;
  primaryTitle: { content?: string };
  iconBtn: IconBtnProps;
  searchTextInput: SearchTextInputProps;
  avatarText: AvatarTextProps;
  avatarTextSwitch: AvatarTextSwitchProps;
  share: ShareBtnProps;
  menu: MenuBtnProps;
  actionSheet: ActionSheetBtnProps;
  searchBar: SearchBarProps;
  scrollTab: Partial<TabPagesProps>;
}

export type NavBarRecord = {
  [Kind in NavBarItemKind]: {
    type: Kind;
    params?: Kind extends keyof NavBarItemParams ? NavBarItemParams[Kind] : object;
  };
}[NavBarItemKind];

export type NavBarSlot = NavBarItemKind | NavBarRecord | NavBarRecord[];
