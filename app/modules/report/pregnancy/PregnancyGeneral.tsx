import { getCurrentSctPersonSelector } from '@/core/state/selectors';
import { useAppSelector } from '@/core/state/store';
import { ListBase } from '../lists/ListBase';
import { fetchPregnancyGeneral } from '../state/sportLists';
import { ManEntrance } from './ManEntrance';
import { MALE, PREGNANCY_COLOR, type PregnancyClass } from './types';
import { WomanEntrance } from './WomanEntrance';

/** What a woman needs while she expects a child. */
export const PregnancyGeneral = () => {
  const { basic } = useAppSelector(getCurrentSctPersonSelector);
  return (
    <ListBase<PregnancyClass>
      headerTitle="孕期营养"
      headerBackground={PREGNANCY_COLOR}
      name="pregnancyGeneral"
      fetchList={fetchPregnancyGeneral}
      renderContent={(data) =>
        basic?.sex === MALE ? <ManEntrance /> : <WomanEntrance data={data} />
      }
    />
  );
};
