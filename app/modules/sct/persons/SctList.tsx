import { usePersonList } from '@/components/personSwitcher/usePersonList';
import type { DetectionPerson } from '@/core/types';
import { navigator } from '@/navigation/navigator';
import { PersonListPage } from './PersonListPage';

const gotoSctDetail = ({ id, share }: DetectionPerson) =>
  navigator.push(share?.isShare ? 'sct/share/detail' : 'sct/detail', { personId: id });

/** Leads to the page of each tested person. */
export const SctList = () => (
  <PersonListPage title="管理检测人" onPress={gotoSctDetail} {...usePersonList()} />
);
