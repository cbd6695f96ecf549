import { useEffect, useMemo, useRef } from 'react';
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
  const { list, isLoading, listProps } = usePersonList();
  const others = useMemo(
    () => list.filter((person) => hasOtherAncestry(person, currentBarcode)),
    [list, currentBarcode],
  );

  // A page without anybody to show doesn't make the list longer, so that it asks for no more.
  const asked = useRef(0);
  useEffect(() => {
    if (isLoading || others.length > 10 || asked.current === list.length) return;
    asked.current = list.length;
    listProps.onEndReached();
  });

  const open = ({ detections }: DetectionPerson) => {
    const detection = detections.find(isStandardSeries) ?? detections.find(supportsAncestry);
    if (detection) handlePress?.(detection.barcode);
  };

  return (
    <PersonListPage
      title="查看其他人"
      onPress={open}
      list={others}
      isLoading={isLoading}
      search={false}
      listProps={listProps}
    />
  );
};
