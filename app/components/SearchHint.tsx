import { EmptyContent } from './errors/EmptyContent';

/** Stands under a search field until something is typed: what can be found here. */
export const SearchHint = ({ text }: { text: string }) => (
  <EmptyContent drawing="Microscope" message={text} />
);
