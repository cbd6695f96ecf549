import type { ComponentProps } from 'react';
import type { RouteTarget } from '@/core/klapp';
import { pageIds } from '@/navigation/routes';
import { DottedLevel } from './DottedLevel';
import { OverviewRow } from './OverviewRow';
import { Wrapper } from './Wrapper';

export interface NutrientSummary {
  id: string;
  name: string;
  /** How much of it the person needs: -1 little, 0 as usual, 1 much. */
  value?: number;
}

interface Props extends Omit<ComponentProps<typeof Wrapper>, 'children'> {
  list: NutrientSummary[];
  gotoDetail: (target: RouteTarget) => void;
}

/** The first nutrients of a report. */
export const NutritionOverview = ({ list, gotoDetail, ...frame }: Props) => (
  <Wrapper {...frame}>
    {list.map(({ id, name = '', value }, index) => (
      <OverviewRow
        key={id}
        name={`${name}需求量`}
        isLast={index === list.length - 1}
        onPress={() => gotoDetail({ id: pageIds.NUTRITION_DETAIL, passProps: { entryId: id } })}
      >
        <DottedLevel level={value} />
      </OverviewRow>
    ))}
  </Wrapper>
);
