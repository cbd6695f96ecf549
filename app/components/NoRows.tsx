import { EmptyPage } from './EmptyPage';
import { BaseErrorHandle } from './errors/BaseErrorHandle';
import type { usePagedList } from './usePagedList';

interface Props {
  pages: Pick<ReturnType<typeof usePagedList>, 'isLoading' | 'error' | 'refresh'>;
  /** Shows once it is certain that there are none. */
  text: string;
}

/** Stands in the place of a list from `usePagedList` while that has no rows. */
export const NoRows = ({ pages: { isLoading, error, refresh }, text }: Props) =>
  isLoading || error ? (
    <BaseErrorHandle
      loading={isLoading}
      code={error?.errorCode}
      reload={refresh}
      hasPaddingTop={false}
    />
  ) : (
    <EmptyPage text={text} />
  );
