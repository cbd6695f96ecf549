import { lazyComponent as screen } from '@/components/lazyComponent';
import { personScreen } from '@/navigation/personScreens';
import type { ScreenTable } from '@/navigation/routes';

const chat = screen(() => import('./letters/GeneOriginChat'), 'GeneOriginChat');

export const ancestorScreens = {
  'ancestor/home': screen(() => import('./home/AncestorHome'), 'AncestorHome'),
  'ancestor/annual-report': screen(() => import('./yearbook/AnnualReportView'), 'AnnualReportView'),
  'ancestor/first-view-guide': screen(() => import('./home/FirstViewGuide'), 'FirstViewGuide'),
  'ancestor/gene-origin/chat': chat,
  'ancestor/gene-origin/chat-new': chat,
  'ancestor/old-chat-detail': screen(() => import('./letters/OldChatDetail'), 'OldChatDetail'),
  'ancestor/gene-origin/list': personScreen(
    () => import('./clansmen/GeneOriginList'),
    'GeneOriginList',
  ),
  'ancestor/gene-origin/clansman-list': personScreen(
    () => import('./clansmen/ClansmanList'),
    'ClansmanList',
  ),
  'ancestor/gene-origin/guide': personScreen(
    () => import('./clansmen/GeneOriginGuide'),
    'GeneOriginGuide',
  ),
  'ancestor/gene-origin/detail': personScreen(
    () => import('./clansmen/GeneOriginDetail'),
    'GeneOriginDetail',
  ),
  'ancestor/gene-origin/distribution': personScreen(
    () => import('./clansmen/GeneOriginDistribution'),
    'GeneOriginDistribution',
  ),
  'generelation/list': personScreen(
    () => import('./generelation/list/GeneRelation'),
    'GeneRelation',
    '「Kelpa」与「Famora」账号不一致，请退出重新登录',
  ),
  'generelation/detail': personScreen(
    () => import('./generelation/detail/GeneCompareDetail'),
    'GeneCompareDetail',
  ),
  'generelation/credibility/detail': screen(
    () => import('./generelation/GeneRelationCredibilityDetail'),
    'GeneRelationCredibilityDetail',
  ),
  'generelation/questions': screen(
    () => import('./generelation/GeneRelationQuestions'),
    'GeneRelationQuestions',
  ),
  'generelation/calculate': screen(
    () => import('./generelation/explanations'),
    'GeneRelationCalculate',
  ),
  'generelation/distribution': personScreen(
    () => import('./generelation/distribution/GeneRelationDistribution'),
    'GeneRelationDistribution',
  ),
  'generelation/distribution/detail': personScreen(
    () => import('./generelation/distribution/GeneRelationDistributionDetail'),
    'GeneRelationDistributionDetail',
  ),
  'generelation/distribution/detail/county': personScreen(
    () => import('./generelation/distribution/GeneRelationDistributionDetailCounty'),
    'GeneRelationDistributionDetailCounty',
  ),
  'generelation/distribution-description': screen(
    () => import('./generelation/explanations'),
    'GeneDistributionDesc',
  ),
} satisfies ScreenTable;
