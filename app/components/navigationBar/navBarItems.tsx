import { type ReactNode, Suspense } from 'react';
import { StyleSheet } from 'react-native';
import { lazyComponent } from '../lazyComponent';
import { ChangePersonBtn } from '../personSwitcher/ChangePersonBtn';
import { ActionSheetBtn } from './ActionSheetBtn';
import { AvatarBtn } from './AvatarBtn';
import { AvatarText } from './AvatarText';
import { AvatarTextSwitch } from './AvatarTextSwitch';
import { BackButton } from './BackButton';
import { BlueButton } from './BlueButton';
import { IconBtn } from './IconBtn';
import { MenuBtn } from './MenuBtn';
import type { NavBarItemKind, NavBarItemParams, NavBarRecord, NavBarSlot } from './NavBarItem';
import { Placeholder } from './Placeholder';
import { PrimaryTitle } from './PrimaryTitle';
import { SearchBar } from './SearchBar';
import { SearchBtn } from './SearchBtn';
import { SearchTextInput } from './SearchTextInput';
import { ShareBtn } from './ShareBtn';
import { TextButton } from './TextButton';

const ScrollTab = lazyComponent(() => import('./ScrollTab'), 'ScrollTab');

/** How to draw a kind, given its params and the colour that the bar's look asks for. */
const drawings: {
  [Kind in NavBarItemKind]?: (
    params: Kind extends keyof NavBarItemParams ? NavBarItemParams[Kind] : object,
    color: string,
  ) => ReactNode;
} = {
  none: () => null,
  blueButton: (params) => <BlueButton {...params} />,
  textButton: (params) => <TextButton {...params} />,
  avatar: (params) => <AvatarBtn {...params} />,
  back: (params, color) => <BackButton color={color} {...params} />,
  search: (params, color) => <SearchBtn color={color} {...params} />,
  primaryTitle: (params) => <PrimaryTitle {...params} />,
  avatarTextSwitch: (params, color) => <AvatarTextSwitch color={color} {...params} />,
  changeBarcode: () => <ChangePersonBtn size="sm" skinType="Home" />,
  share: (params, color) => <ShareBtn color={color} {...params} />,
  actionSheet: (params) => <ActionSheetBtn {...params} />,
  menu: (params, color) => <MenuBtn color={color} {...params} />,
  iconBtn: (params, color) => <IconBtn color={color} {...params} />,
  searchTextInput: (params) => <SearchTextInput {...params} />,
  avatarText: (params, color) => <AvatarText color={color} {...params} />,
  searchBar: (params) => <SearchBar {...params} />,
  scrollTab: (params) => (
    <Suspense>
      <ScrollTab {...params} />
    </Suspense>
  ),
};

export const renderItem = (item: NavBarRecord, color: string): ReactNode => {
  const type = item?.type;
  // A web page may send what this version doesn't know.
  const draw = Object.hasOwn(drawings, type ?? '') && drawings[type];
  return draw ? draw((item.params ?? {}) as never, color) : <Placeholder style={styles.space} />;
};

export const toItems = (slot: NavBarSlot | null | undefined): NavBarRecord[] => {
  if (!slot) return [];
  if (typeof slot === 'string') return [{ type: slot }];
  return Array.isArray(slot) ? slot : [slot];
};

const styles = StyleSheet.create({ space: { width: 26, height: 26 } });
