import { memo } from 'react';
import { showActionSheet } from '../showActionSheet';
import { BLACK } from '../tokens';
import { IconBtn } from './IconBtn';

export interface ActionSheetBtnProps {
  menuList?: string[];
  selectedCb?: (index: number) => void;
  cancelButtonIndex?: number;
  destructiveButtonIndex?: number;
}

const defaultMenu = ['喜欢', '不喜欢', '取消'];

export const ActionSheetBtn = memo(
  ({ menuList = defaultMenu, selectedCb, ...buttons }: ActionSheetBtnProps) => (
    <IconBtn
      icon="ic_26_menu"
      color={BLACK}
      handlePress={() =>
        showActionSheet({ options: menuList, ...buttons }, (index) => selectedCb?.(index))
      }
    />
  ),
);
