import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { KLModal } from '../KLModal';
import { IosWindow } from './IosWindow';

interface Props {
  visible: boolean;
  /** What a screen reader calls the dialog. */
  label?: string;
  /** Back key or Escape. */
  onRequestClose: () => void;
  /** Not on iOS. */
  onShow?: () => void;
  children: ReactNode;
}

/** A window above everything that is open, other modal windows too. */
export const DialogWindow = ({ label, ...props }: Props) =>
  Platform.OS === 'ios' ? (
    <IosWindow {...props} />
  ) : (
    <KLModal transparent accessibilityLabel={label} {...props} />
  );
