import { type PrivacySwitch, updateSctPrivacySwitchStatus } from '@/core/api/shares';
import { appConstants } from '@/core/constants';
import type { AppThunk, GeneRelationState } from '@/core/state/types';

const { GENE_RELATION_FULL_NAME } = appConstants.PRIVACY_SWITCHES;

/** The switches of any person can be changed, while the store holds the current one's. */
const receive =
  (personId: string, baseInfo: Partial<GeneRelationState['baseInfo']>): AppThunk =>
  (dispatch, getState) => {
    if (getState().user.currentPersonId !== personId) return;
    dispatch({ type: 'RECEIVE_ANCESTOR_BASEINFO', baseInfo });
  };

/** What gene relatives may see of a person. */
export const updateGeneRelationBaseInfo =
  (personId: string, showFullName: boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const change = { feature: GENE_RELATION_FULL_NAME, open: showFullName };
    const { data } = await updateSctPrivacySwitchStatus(personId, change);
    if (data) dispatch(receive(personId, { showFullName }));
  };

/** For relatives or for clansmen, as `feature` says. */
export const updateNativeInfo =
  (personId: string, showNative: boolean, feature: PrivacySwitch): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { data } = await updateSctPrivacySwitchStatus(personId, { feature, open: showNative });
    if (data) dispatch(receive(personId, { showNative }));
  };
