import { lazyComponent as screen } from '@/components/lazyComponent';
import type { ScreenTable } from '@/navigation/routes';

export const buyScreens = {
  'buy/home': screen(() => import('./home/BuyHome'), 'BuyHome'),
  'newuser/home': screen(() => import('./NewUserHome'), 'NewUserHome'),
  'newuser/buy': screen(() => import('./landing/NewUserBuy'), 'NewUserBuy'),
  'usercenter/share-price': screen(() => import('./posters/ShareScenes'), 'ShareScenes'),
  'buy/fission-share': screen(() => import('./posters/FissionShare'), 'FissionShare'),
  'buy/crowdfunding-share': screen(
    () => import('./posters/CrowdfundingCertShare'),
    'CrowdfundingCertShare',
  ),
} satisfies ScreenTable;
