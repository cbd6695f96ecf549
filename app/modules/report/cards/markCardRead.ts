import { ownsPerson } from '@/core/state/ownership';
import { stateStore } from '@/core/state/store';
import { type GeneCard, updateGeneCardReadState } from '../state/reportHome';

/** Others who may look at somebody's cards leave them unread. */
export const markCardRead = ({ unread, itemId }: GeneCard) => {
  if (unread && ownsPerson()) {
    stateStore.dispatch(updateGeneCardReadState(itemId));
  }
};
