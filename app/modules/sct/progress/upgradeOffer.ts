import { findUpgrade } from '@/core/products/upgradeOffers';

interface Route {
  barcode: string;
  routeIncludes?: { type: string }[];
}

/** What is offered; nothing when the person's products can't be upgraded. */
export const findOffer = (upgradeRoute: any, barcode: string, exact: boolean) => {
  const routes: Route[] = (upgradeRoute?.routes ?? []).filter(
    (route: Route) => !exact || route.barcode === barcode,
  );
  if (!upgradeRoute?.upgradeable || (exact && !routes.length)) return undefined;
  return { type: findUpgrade(routes)?.type };
};
