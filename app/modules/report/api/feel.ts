import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { path } from '@/core/requests/path';

/** What a reader has said of a page. */
export interface FeelRecord {
  id?: string;
  feel?: string;
}

interface Page {
  barcode: string;
  relateId: string;
}

export const getArticleLike = ({ barcode, relateId }: Page) =>
  mainHttpClient.get<FeelRecord | null>('/v1/common/feel', {
    params: { barcode, relate_id: relateId },
  });

export const postArticleLike = ({
  barcode,
  relateId,
  module,
  feelStatus,
}: Page & { module: string; feelStatus: string }) =>
  mainHttpClient.post<FeelRecord | null>('/v1/common/feel', undefined, {
    params: { barcode, relate_id: relateId, module, feel: feelStatus },
    isRepeatable: true,
  });

export const deleteArticleLike = async (id: string) =>
  mainHttpClient.delete(path`/v1/common/feel/${id}`);
