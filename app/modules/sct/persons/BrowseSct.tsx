import { usePersonList } from '@/components/personSwitcher/usePersonList';
import { isStandardSeries, supportsAncestry } from '@/core/products/profiles';
import { getBarcode } from '@/core/state/selectors';
import { useAppSelector } from '@/core/state/store';
import type { DetectionPerson } from '@/core/types';
import { PersonListPage } from './PersonListPage';
import { hasOtherAncestry } from './personSections';

interface Props {
  handlePress?: (barcode: string) => void;
}

/** Chooses another person for the screen below, while the current person stays. */
export const BrowseSct = ({ handlePress }: Props) => {
  const currentBarcode = useAppSelector((state) => getBarcode(state));
  const canShow = (person: DetectionPerson) => hasOtherAncestry(person, currentBarcode);
  const persons = usePersonList(canShow);

  const open = ({ detections }: DetectionPerson) => {
    const detection = detections.find(isStandardSeries) ?? detections.find(supportsAncestry);
    if (detection) handlePress?.(detection.barcode);
  };

  return (
    <PersonListPage
      title="查看其他人"
      onPress={open}
      {...persons}
      list={persons.list.filter(canShow)}
      search={false}
    />
  );
};
