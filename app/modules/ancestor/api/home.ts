import { mainHttpClient } from '@/core/requests/mainHttpClient';

type GuideType = 'click-ancestry-tab-button' | 'click-ancestry-got-it-button';

const guide = '/v1/ancestry_report/guide';

export const getAncestryPopupState = (
  person_id: string,
  type: GuideType = 'click-ancestry-tab-button',
) =>
  mainHttpClient.get<{
    needPopUp?: boolean;
    /** Told for "click-ancestry-got-it-button" alone. */
    reportType?: 'STD' | 'DEEP_Y';
  }>(`${guide}/report_pop_up_state`, { params: { type, person_id } });

/** The person has seen what the guide of this type shows. */
export const reportGuideButtonHandle = (
  personId: string,
  type: GuideType = 'click-ancestry-tab-button',
) =>
  mainHttpClient.post(
    `${guide}/report_guide_button_handle`,
    { personId, type },
    { params: { person_id: personId }, isRepeatable: true },
  );

export const getAncestrySynopses = () =>
  mainHttpClient.get<{ list: any[] }>('/v1/ancestry_report_ds/synopses');

/** Whether this barcode's product has to be upgraded before it can do what the item names. */
export const fetchGeneOriginShouldUpgrade = (barcode: string, module: string, item_id: string) =>
  mainHttpClient.get<{ result: boolean }>(
    '/v1/ancestry_report/report_product_function_limits/_filter_by_item',
    { params: { barcode, module, item_id } },
  );
