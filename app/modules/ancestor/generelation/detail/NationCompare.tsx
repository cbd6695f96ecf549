import type { Contrast } from '../../api/relatives';
import { type ComparedPerson, CompareTable } from './CompareTable';
import { Section } from './Section';

interface Props {
  nationList: Contrast[];
  selfInfo: ComparedPerson;
  userInfo: ComparedPerson;
}

const toShare = (value?: string | number) => (Number(value) ? `${value}%` : '--');

const toRows = (nations: Contrast[] = []): [string, string, string][] =>
  nations.flatMap(({ name, myResult, otherResults, sons }) => [
    [name, toShare(otherResults?.[0]?.value), toShare(myResult)],
    ...toRows(sons),
  ]);

/** Compares the ethnic groups among the ancestors. The regions that group them have no row. */
export const NationCompare = ({ nationList, selfInfo, userInfo }: Props) => (
  <Section title="族群地域构成（民族血统）对比">
    <CompareTable
      label="民族"
      relative={userInfo}
      self={selfInfo}
      rows={toRows(nationList.flatMap(({ sons }) => sons ?? []))}
    />
  </Section>
);
