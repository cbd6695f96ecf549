import { CORAL } from '@/components/tokens';
import { ListBase } from '../lists/ListBase';
import { fetchFitnessClassify } from '../state/sportLists';
import { ClassifyList } from './ClassifyList';
import type { FitnessClass } from './types';

/** The classes of the sport report. */
export const FitnessClassify = () => (
  <ListBase<{ list?: FitnessClass[] }>
    headerTitle="运动基因"
    headerBackground={CORAL}
    name="fitnessClassify"
    fetchList={fetchFitnessClassify}
    renderContent={({ list }) => <ClassifyList dataSource={list} />}
  />
);
