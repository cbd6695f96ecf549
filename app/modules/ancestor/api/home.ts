import { mainHttpClient } from '@/core/requests/mainHttpClient';

export const getAncestryPopupState = (person_id: string, type = 'click-ancestry-tab-button') =>
  mainHttpClient.get<{ needPopUp?: boolean }>('/v1/ancestry_report/guide/report_pop_up_state', {
    params: { type, person_id },
  });

export const getAncestrySynopses = () =>
  mainHttpClient.get<{ list: any[] }>('/v1/ancestry_report_ds/synopses');
