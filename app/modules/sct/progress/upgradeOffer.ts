import { appConstants } from '@/core/constants';

interface Route {
  barcode: string;
  routeIncludes?: { type: string }[];
}

const { upgrade, renew } = appConstants.upgradeType;

/** What is offered; nothing when the person's products can't be upgraded. */
export const findOffer = (upgradeRoute: any, barcode: string, exact: boolean) => {
  const routes: Route[] = (upgradeRoute?.routes ?? []).filter(
    (route: Route) => !exact || route.barcode === barcode,
  );
  if (!upgradeRoute?.upgradeable || (exact && !routes.length)) return undefined;
  const offer = routes
    .flatMap(({ routeIncludes = [] }) => routeIncludes)
    .find(({ type }) => type === upgrade || type === renew);
  return { type: offer?.type };
};
