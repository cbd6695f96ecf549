import { lazyComponent as screen } from '@/components/lazyComponent';
import type { ScreenTable } from '@/navigation/routes';

export const familyScreens = {
  'family-tree/home': screen(() => import('./home/FamilyCompare'), 'FamilyCompare'),
  'family-tree/guide': screen(() => import('./home/CreateGuide'), 'CreateGuide'),
  'family-tree/add-family': screen(
    () => import('./relate/FamilyCompareRelate'),
    'FamilyCompareRelate',
  ),
  'family-tree/compare/list': screen(
    () => import('./compare/FamilyCompareList'),
    'FamilyCompareList',
  ),
  'family-tree/compare/result': screen(
    () => import('./compare/FamilyCompareResult'),
    'FamilyCompareResult',
  ),
  'family-tree/search': screen(() => import('./compare/SearchPage'), 'SearchPage'),
} satisfies ScreenTable;
