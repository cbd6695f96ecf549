import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import type { Detection } from '@/core/types';
import { PersonPill } from '../personSwitcher/PersonPill';
import { findBadge, YBadge } from '../YBadge';

export interface AvatarTextSwitchProps {
  avatarUrl?: string;
  name?: string;
  hasSwitchBtn?: boolean;
  /** A paternal-line product among them puts its badge on the avatar. */
  detectionInfo?: Detection | Detection[];
  color?: string;
}

/** The current person; a press opens the person switcher. */
export const AvatarTextSwitch = ({ detectionInfo = [], ...pill }: AvatarTextSwitchProps) => {
  const screen = useContext(NavigationContext);
  const badge = findBadge([detectionInfo].flat());

  const open = async () => {
    const { showPersonSwitcher } = await import('../personSwitcher/showPersonSwitcher');
    showPersonSwitcher(() => screen?.isFocused() !== false);
  };

  return <PersonPill {...pill} badge={badge && <YBadge type={badge} />} onPress={open} />;
};
