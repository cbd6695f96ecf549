import { ErrorPage } from './ErrorPage';

export const TopicDelete = () => <ErrorPage drawing="MessageDeleted" message="该内容已被删除" />;
