import type { appConstants } from '@/core/constants';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { resultCodes } from '@/core/resultCodes';
import { getPersonInfoSelector } from '@/core/state/selectors';
import type { DetectionPerson } from '@/core/types';
import { answerAncestry } from './consents';
import type { Outcome } from './replies';

type PrivacySwitch = keyof typeof appConstants.PRIVACY_SWITCHES;

export type SwitchStatuses = Partial<Record<PrivacySwitch, boolean>>;

export const getShareTicket = (person_id: string) =>
  mainHttpClient.get<{ ticket: string }>('/v1/sct_as/persons/shares/ticket', {
    params: { person_id },
  });

/** Takes a person over whose share code was scanned. */
export const bindSharePerson = (ticket: string) =>
  mainHttpClient.post<DetectionPerson>('/v1/sct_as/persons/shares', {}, { params: { ticket } });

/** A person's results as one other user may read them. */
export interface PersonShare {
  id: string;
  /** Missing when the account is gone. */
  user?: { userId: string; username?: string; avatar?: string; mobile?: string };
}

export const fetchSctShareList = (person_id: string) =>
  mainHttpClient.get<{ list: PersonShare[] }>('/v1/sct_as/persons/shares/_filter_by_person_id', {
    params: { person_id },
  });

/** Without a user it gives up this account's own access to a person shared with it. */
export const deauthorize = (person_id: string, share_user_id?: string) =>
  mainHttpClient.delete<Outcome>('/v1/sct_as/persons/shares', {
    params: { person_id, share_user_id },
    handle: [resultCodes.ULTRA_VIRES, resultCodes.USER_NO_AUTHORIZE],
  });

export const getSctPrivacySwitchStatus = (person_id: string, features: string | PrivacySwitch[]) =>
  mainHttpClient.get<{ statuses: SwitchStatuses }>('/v1/sct_as/subject_privacy_switches/me', {
    params: { features, person_id },
  });

/** Decides what others see. Fails too when the service answers that it has not written the switch. */
export const updateSctPrivacySwitchStatus = async (
  person_id: string,
  { feature, open = true }: { feature: PrivacySwitch; open?: boolean },
) => {
  // Opening or closing a service is a newer word than an answer that waits since the binding.
  if (feature === 'GENE_RELATION' || feature === 'CLAN_RELATION') {
    const { detections = [] } = getPersonInfoSelector({ personId: person_id });
    for (const { barcode } of detections) answerAncestry.forget(barcode);
  }
  const { data } = await mainHttpClient.put<boolean>(
    '/v1/sct_as/subject_privacy_switches/me',
    { feature, open },
    { params: { person_id } },
  );
  if (data === false) throw { errorCode: resultCodes.SOURCE_ERROR };
};
