import type { ComponentProps } from 'react';
import type { AreaPicker } from '@/components/areaPicker/AreaPicker';
import type { AreaNode } from '@/core/api/addresses';

/** Names and codes of the same areas, province first, each joined by blanks. */
export interface Birthplace {
  birthplace: string;
  birthplaceCode: string;
}

export const joinPlace = (path: AreaNode[]): Birthplace => ({
  birthplace: path.map(({ name }) => name).join(' '),
  birthplaceCode: path.map(({ code }) => code).join(' '),
});

/** The areas as the picker takes them; none when the codes are not known. */
export const splitPlace = ({ birthplace, birthplaceCode }: Birthplace): AreaNode[] => {
  if (!birthplaceCode) return [];
  const names = birthplace.split(' ');
  return birthplaceCode.split(' ').map((code, index) => ({ name: names[index] ?? '', code }));
};

/** The service has stored this island in place of a birthplace. The area picker doesn't have it. */
export const isIsland = (birthplace = '') => birthplace.includes('钓鱼岛');

/** How people are asked where their family comes from. */
export const birthplaceOptions = {
  title: '选择所在地区',
  level: 4,
  showAbroad: true,
  showOther: false,
  showAll: [false, false, true, true],
} satisfies Partial<ComponentProps<typeof AreaPicker>>;
