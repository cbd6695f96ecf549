import type { KLNavigationBarProps } from '@/components/navigationBar/KLNavigationBar';
import { NavBarItem, type NavBarRecord } from '@/components/navigationBar/NavBarItem';
import { textParam } from '@/core/routeParams';
import type { DetectionPerson } from '@/core/types';
import { dlParse } from '@/navigation/deepLinks';
import { popWebviewMenu } from './webMenu';

/** An item as a page sends it: the page has no functions to hand over, only links. */
export interface HeaderItem {
  type?: string;
  params?: any;
}

/** The bar as pages and containers describe it. */
export interface HeaderConfig extends Omit<KLNavigationBarProps, 'left' | 'middle' | 'right'> {
  left?: HeaderItem | HeaderItem[];
  middle?: string | HeaderItem;
  right?: HeaderItem | HeaderItem[];
}

const placeholder = { type: NavBarItem.placeholder };

const asGiven = ({ type, params }: HeaderItem) =>
  type && params ? ({ type, params } as NavBarRecord) : undefined;

const setupHeaderMiddleComponent = (
  middle: HeaderConfig['middle'],
  { basic }: Partial<DetectionPerson>,
): KLNavigationBarProps['middle'] => {
  if (!middle) return '';
  if (typeof middle === 'string') return middle;
  if (middle.type === NavBarItem.title) return textParam(middle.params) ?? '';
  if (middle.type === NavBarItem.avatarText) {
    const person = { avatarUrl: basic?.avatar, name: basic?.name };
    return { type: middle.type, params: middle.params ?? person };
  }
  return asGiven(middle) ?? '';
};

const setupHeaderRightComponent = (item: HeaderItem): NavBarRecord => {
  const { type, params } = item ?? {};
  if (type === NavBarItem.menu) {
    return { type, params: { onPress: () => popWebviewMenu('menu') } };
  }
  if (type === NavBarItem.textButton || type === NavBarItem.blueButton) {
    const { uri, body } = params?.deeplink ?? {};
    return { type, params: { ...params, onPress: () => dlParse(uri, body) } };
  }
  if (type === NavBarItem.shareButton) {
    const share = () => popWebviewMenu('shareButton');
    return params?.text
      ? { type: NavBarItem.textButton, params: { ...params, onPress: share } }
      : {
          type: NavBarItem.iconBtn,
          params: { ...params, icon: 'ic_26_share', handlePress: share },
        };
  }
  return (item && asGiven(item)) || placeholder;
};

const parseHeaderComponents = (right: HeaderConfig['right']): KLNavigationBarProps['right'] => {
  if (Array.isArray(right)) return right.map(setupHeaderRightComponent);
  return right && typeof right === 'object' ? setupHeaderRightComponent(right) : placeholder;
};

/** The properties of the navigation bar for a description of it. */
export const getHeaderComponent = ({
  headerConfig,
  personInfo,
}: {
  headerConfig: HeaderConfig;
  personInfo: Partial<DetectionPerson>;
}) =>
  ({
    ...headerConfig,
    middle: setupHeaderMiddleComponent(headerConfig.middle, personInfo),
    right: parseHeaderComponents(headerConfig.right),
  }) as KLNavigationBarProps;
