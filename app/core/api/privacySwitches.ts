import type { appConstants } from '@/core/constants';
import { isWritten } from '@/core/requests/isWritten';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { resultCodes } from '@/core/resultCodes';
import { getPersonInfoSelector } from '@/core/state/selectors';
import { sctStore } from '@/core/stores/SctStore';
import { answerAncestry } from './consents';

type PrivacySwitch = keyof typeof appConstants.PRIVACY_SWITCHES;

export type SwitchStatuses = Partial<Record<PrivacySwitch, boolean>>;

export const getSctPrivacySwitchStatus = (person_id: string, features: string | PrivacySwitch[]) =>
  mainHttpClient.get<{ statuses: SwitchStatuses }>('/v1/sct_as/subject_privacy_switches/me', {
    params: { features, person_id },
  });

/** Decides what others see. Fails too when the service answers that it has not written the switch. */
export const updateSctPrivacySwitchStatus = async (
  person_id: string,
  { feature, open = true }: { feature: PrivacySwitch; open?: boolean },
) => {
  // A binding in progress that takes her saved sample doesn't ask again, and must not open what may be
  // closed by now, though no answer comes.
  const note = () =>
    feature === 'GENE_RELATION' && sctStore.noteConsent(person_id, { openAncestryFunction: open });
  if (!open) note();
  // Opening or closing a service is a newer word than an answer that waits since the binding.
  if (feature === 'GENE_RELATION' || feature === 'CLAN_RELATION') {
    const { detections = [] } = getPersonInfoSelector({ personId: person_id });
    await Promise.all(detections.map(({ barcode }) => answerAncestry.forget(barcode)));
  }
  const reply = await mainHttpClient.put<boolean>(
    '/v1/sct_as/subject_privacy_switches/me',
    { feature, open },
    { params: { person_id } },
  );
  const isSet = await isWritten(reply, async () => {
    const { data } = await getSctPrivacySwitchStatus(person_id, [feature]);
    return !!data?.statuses && !!data.statuses[feature] === open;
  });
  if (!isSet) throw { errorCode: resultCodes.SOURCE_ERROR };
  if (open) note();
};
