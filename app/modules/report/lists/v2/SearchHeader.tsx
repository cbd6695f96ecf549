import { KLPrimaryHeader } from './KLPrimaryHeader';

/** Leads to the search of the report. */
export const SearchHeader = ({ inputText = '搜索项目' }: { inputText?: string }) => (
  <KLPrimaryHeader bottom={{ type: 'searchBar', params: { searchModule: 'report', inputText } }} />
);
