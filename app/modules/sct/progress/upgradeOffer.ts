import { recordsOf } from '@/core/isRecord';
import { findUpgrade } from '@/core/products/upgradeOffers';

interface Route {
  barcode: string;
  routeIncludes?: { type: string }[];
}

/** What is offered; nothing when the person's products can't be upgraded. */
export const findOffer = (upgradeRoute: any, barcode: string, exact: boolean) => {
  const routes = recordsOf<Route>(upgradeRoute?.routes).filter(
    (route) => !exact || route.barcode === barcode,
  );
  if (!upgradeRoute?.upgradeable || (exact && !routes.length)) return undefined;
  return { type: findUpgrade(routes)?.type };
};
