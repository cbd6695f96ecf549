import { appConstants } from '@/core/constants';
import { recordsOf } from '@/core/isRecord';

const { upgrade, renew } = appConstants.upgradeType;

/** The first upgrade or renewal on offer; what can be unlocked is neither. */
export const findUpgrade = <Offer extends { type: string }>(
  routes?: { routeIncludes?: Offer[] }[],
) =>
  recordsOf<{ routeIncludes?: Offer[] }>(routes)
    .flatMap(({ routeIncludes }) => recordsOf<Offer>(routeIncludes))
    .find(({ type }) => type === upgrade || type === renew);
