import { KLPrimaryHeader } from './KLPrimaryHeader';

const search = {
  type: 'searchBar',
  params: { searchModule: 'report', inputText: '搜索项目' },
} as const;

export const SearchHeader = () => <KLPrimaryHeader bottom={search} />;
