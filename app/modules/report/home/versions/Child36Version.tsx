import { navigator } from '@/navigation/navigator';
import { NutritionOverview } from '../overview/NutritionOverview';
import { Child36AndSport18Dad, gotoDetail, type OverviewHome } from './Child36AndSport18Dad';

const gotoNutritionList = () => navigator.push('report/nutrition/list');

/** The home of the growth test for children. */
export const Child36Version = ({ data }: { data: OverviewHome }) => {
  const { nutrition } = data;
  return (
    <Child36AndSport18Dad
      name="36项儿童成长基因检测"
      englishName="36 GENETIC TESTING FOR CHILDREN"
      data={data}
    >
      {!!nutrition?.total && (
        <NutritionOverview
          title="营养需求"
          icon="nutrition"
          count={nutrition.total}
          list={nutrition.list ?? []}
          gotoList={gotoNutritionList}
          gotoDetail={gotoDetail}
        />
      )}
    </Child36AndSport18Dad>
  );
};
