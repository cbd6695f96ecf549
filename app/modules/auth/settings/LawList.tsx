import { appConstants } from '@/core/constants';
import { navigator } from '@/navigation/navigator';
import { RowsPage } from './RowsPage';

const { geneRelatives, geneOrigin, privacy, legal, community } = appConstants.legalConfig;

/** Shown to be read: without the buttons that record a choice. */
const consents = [
  ['样本管理授权书', 'usercenter/authorize'],
  ['研究知情同意书', 'usercenter/onlinesearch-authorize'],
] as const;

const listData = [
  ...consents.map(([leftComponent, routeKey]) => ({
    leftComponent,
    handlePress: () => navigator.push(routeKey, { hideBtn: true }),
  })),
  ...[geneRelatives, geneOrigin, privacy, legal, community].map((page) => ({
    leftComponent: page.title,
    handlePress: () => navigator.push('usercenter/legal', page),
  })),
];

export const LawList = () => <RowsPage title="法律与协议" groups={[listData]} />;
