import { getPopupDetail } from '@/core/api/messages';
import { appConstants } from '@/core/constants';
import type { RouteKey } from '@/core/routes';
import { guestOrNoSctSelector } from '@/core/state/accountSelectors';
import { ownsPerson } from '@/core/state/ownership';
import { stateStore } from '@/core/state/store';
import { navigator } from '@/navigation/navigator';
import { generalizeModal, type Promotion } from '../generalizeModal';
import { operationModals } from '../operationModals';
import { findAnniversaryOffer } from './anniversaryOffer';

const isInFront = () => navigator.getCurrentRouteId() === ('feed/home' satisfies RouteKey);

const getBarcode = () => stateStore.getState().user.currentBarcode;

/** Settles once no operation popup is in the way. */
let isFree: Promise<void> = Promise.resolve();

/** For each time that the home comes to the front. */
export const showOperationPopup = () => {
  isFree = operationModals(appConstants.operationPositionType.feedPage);
};

/** One popup at a time, and none over another screen or for another person's kit. */
const showInTurn = async (promotion: Promotion, barcode: string) => {
  await isFree;
  if (isInFront() && getBarcode() === barcode) generalizeModal.show(promotion);
};

const offerAnniversaryCards = async (barcode: string) => {
  const offer = await findAnniversaryOffer();
  if (offer) await showInTurn(offer, barcode);
};

/** Asks for the service's promotion; resolves once it is known whether there is one. */
export const loadPromotion = async (barcode: string): Promise<void> => {
  if (guestOrNoSctSelector(stateStore.getState()) || !isInFront()) return;
  // What the service has to say of a report is its owner's to see, once.
  const reply = ownsPerson({ barcode })
    ? await getPopupDetail(barcode).catch(() => undefined)
    : undefined;
  if (getBarcode() !== barcode) return;
  if (reply?.data?.show) showInTurn({ ...reply.data, currentBarcode: barcode }, barcode);
  else offerAnniversaryCards(barcode);
};
