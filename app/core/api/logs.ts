import { mainHttpClient } from '@/core/requests/mainHttpClient';

export const postChannelInfo = (info: Record<string, unknown>) =>
  mainHttpClient.post('/v1/common/commit-channel-info/app', info);

/** `data` is empty until the mark exists. */
export const getUserHandleLog = (identify: string, type: string) =>
  mainHttpClient.get('/v1/user/handle-log', { params: { identify, type } });

/** What the user agrees to, or waits for, is not optional; notes of where he has been are. */
export const postHandleLog = (
  body: { type: string; identify?: string },
  { isOptional = true } = {},
) => mainHttpClient.post('/v1/user/handle-log', body, { isRepeatable: true, isOptional });

export const submitUserHandleLog = (identify: string, type: string) =>
  postHandleLog({ identify, type });

export const postOpenLog = ({
  isOpenNotify,
  deviceId,
}: {
  isOpenNotify?: boolean;
  deviceId: string;
}) => mainHttpClient.post('/v1/user/open_logs', { isOpenNotify, deviceId }, { isOptional: true });
