import { guestOrNoSctSelector } from '@/core/state/accountSelectors';
import { getCurrentSctPersonSelector } from '@/core/state/selectors';
import { stateStore } from '@/core/state/store';
import { type GeneCard, updateGeneCardReadState } from '../state/reportHome';

/** Others who may look at somebody's cards leave them unread. */
export const markCardRead = ({ unread, itemId }: GeneCard) => {
  const state = stateStore.getState();
  const isShared = getCurrentSctPersonSelector(state).share?.isShare;
  if (unread && !isShared && !guestOrNoSctSelector(state)) {
    stateStore.dispatch(updateGeneCardReadState(itemId));
  }
};
