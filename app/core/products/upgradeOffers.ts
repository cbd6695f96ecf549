import { appConstants } from '@/core/constants';

const { upgrade, renew } = appConstants.upgradeType;

/** The first upgrade or renewal on offer; what can be unlocked is neither. */
export const findUpgrade = <Offer extends { type: string }>(
  routes: { routeIncludes?: Offer[] }[] = [],
) =>
  routes
    .flatMap(({ routeIncludes }) => routeIncludes ?? [])
    .find(({ type }) => type === upgrade || type === renew);
