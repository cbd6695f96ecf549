import { ErrorPage } from './ErrorPage';

export const TopicDelete = ({ hasPaddingTop }: { hasPaddingTop?: boolean }) => (
  <ErrorPage drawing="MessageDeleted" message="该内容已被删除" hasPaddingTop={hasPaddingTop} />
);
