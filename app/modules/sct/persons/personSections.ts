import { appConstants } from '@/core/constants';
import { supportsAncestry } from '@/core/products/profiles';
import type { DetectionPerson } from '@/core/types';

interface PersonSection {
  key: 'bind' | 'share';
  title: string;
  data: DetectionPerson[];
}

/** Own persons first, then those whom others share; an empty group is left out. */
export const initSectionListData = (persons: DetectionPerson[]): PersonSection[] => {
  const isShared = ({ share }: DetectionPerson) => share?.isShare === true;
  const sections: PersonSection[] = [
    { key: 'bind', title: '我的检测人', data: persons.filter((person) => !isShared(person)) },
    { key: 'share', title: '来自分享', data: persons.filter(isShared) },
  ];
  return sections.filter(({ data }) => data.length > 0);
};

const { pcr } = appConstants.primerIdentification;

/** Whether there are ancestry results to show, other than those that show already. */
export const hasOtherAncestry = ({ detections }: DetectionPerson, currentBarcode: string) => {
  const ancestry = detections.filter(supportsAncestry);
  return (
    ancestry.every(({ barcode }) => barcode !== currentBarcode) &&
    ancestry.some(({ hasReport }) => hasReport) &&
    ancestry.some(({ product }) => product.primerIdentification !== pcr)
  );
};
