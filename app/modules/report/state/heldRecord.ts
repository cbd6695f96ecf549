import { inReport } from '@/core/requests/inReport';
import type { AppAction, AppThunk, ReportState } from '@/core/state/types';
import type { ApiReply } from '@/core/types';
import { isEmptyData } from './isEmptyData';

interface HeldRecord<Content> {
  read: (report: ReportState, barcode: string) => unknown;
  request: (barcode: string) => Promise<ApiReply<Content>>;
  receive: (content: Content, barcode: string) => AppAction;
}

/**
 * What the store holds of the current barcode or, while it holds nothing, the service's answer, which
 * then is kept. A failure rejects and changes nothing. Empty when the answer comes too late.
 */
export const heldRecord =
  <Content extends object>(record: HeldRecord<Content>): AppThunk<Promise<Partial<Content>>> =>
  async (dispatch, getState) => {
    const { read, request, receive } = record;
    const { report, user } = getState();
    const barcode = user.currentBarcode;
    const held = read(report, barcode);
    if (!isEmptyData(held)) return held as Content;
    const reply = await inReport(async () => request(barcode));
    // The store has been emptied meanwhile, which says nothing of the record.
    if (!reply && getState().user.currentBarcode === barcode) return dispatch(heldRecord(record));
    // Whoever has answered nothing yet may have no record.
    const content = reply?.data ?? ({} as Content);
    if (reply) dispatch(receive(content, barcode));
    return content;
  };
