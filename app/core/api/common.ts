import { inSession } from '@/core/requests/inSession';
import { sequence } from '@/core/requests/latest';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { path } from '@/core/requests/path';
import { settings } from '@/core/settings';
import {
  DELETE_ONE_COMPARE_ITEM,
  FETCH_COMPARE_ITEM_LIST,
  FETCH_MESSAGE_COUNT,
  RECEIVE_ONE_COMPARE_LIST,
  RESET_COMPARE_ITEM_LIST,
  SAVE_CRT_SELECT,
  SAVE_SCROLL_STATE,
} from '@/core/state/actionTypes';
import { type CompareGroup, getPersonInfoSelector } from '@/core/state/selectors';
import type { AppThunk } from '@/core/state/types';
import type { ApiReply } from '@/core/types';

interface List<T = any> {
  list: T[];
}

// Family compare

const getCompareItems = (barcode?: string) =>
  mainHttpClient.get<List<CompareGroup>>('/v3/report/family-contrast/items', {
    params: { barcode },
  });

/** The results of a person are asked for by the default barcode but kept under the member's own. */
const fileUnder = (groups: CompareGroup[], defaultBarcode: string | undefined, barcode: string) =>
  groups.map((group) => ({
    ...group,
    items: group.items?.map((item) => ({
      ...item,
      familyResults: item.familyResults?.map((result) =>
        result.barcode === defaultBarcode ? { ...result, barcode } : result,
      ),
    })),
  }));

/** Fetches the compare items of every member of the family tree; one failure fails all. */
export const fetchCompareItemList =
  (): AppThunk<Promise<ApiReply<List<CompareGroup>>[]>> => async (dispatch, getState) => {
    const { familyTree } = getState();
    const members = Object.values(familyTree)
      .flatMap((member) => member ?? [])
      .map(({ barcode }) => ({
        barcode,
        defaultBarcode: getPersonInfoSelector({ barcode }, getState()).defaultBarcode,
      }));
    const replies = await inSession(() =>
      Promise.all(members.map(({ defaultBarcode }) => getCompareItems(defaultBarcode))),
    );
    if (!replies) return [];

    dispatch({
      type: FETCH_COMPARE_ITEM_LIST,
      itemArrayList: Object.fromEntries(
        members.map(({ barcode, defaultBarcode }, index) => [
          barcode,
          fileUnder(replies[index].data.list, defaultBarcode, barcode),
        ]),
      ),
      // The tree that was asked about: a change since then has to be fetched again.
      stringifyTree: JSON.stringify(familyTree),
    });
    return replies;
  };

/** After a failure the stored tree differs from the current one, and the screen fetches all again. */
export const fetchOneCompareList =
  (barcode: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      const reply = await inSession(() => getCompareItems(barcode));
      if (!reply) return;
      dispatch({
        type: RECEIVE_ONE_COMPARE_LIST,
        list: reply.data.list,
        barcode,
        stringifyTree: JSON.stringify(getState().familyTree),
      });
    } catch {}
  };

export const deleteOneCompareItem =
  (barcode: string): AppThunk =>
  (dispatch) => {
    dispatch({ type: DELETE_ONE_COMPARE_ITEM, barcode });
  };

export const resetCompareItemList = () => ({ type: RESET_COMPARE_ITEM_LIST });

export const saveCrtSelect = (id: string, type: string) => ({
  type: SAVE_CRT_SELECT,
  crtSelect: { id, type },
});

export const saveScrollState = (scrollY: number, foldSwitch: any[]) => ({
  type: SAVE_SCROLL_STATE,
  viewState: { scrollY, foldSwitch },
});

// Messages

const unreadCounts = sequence();

export const fetchMessagesUnreadCount =
  (): AppThunk<Promise<void> | undefined> => (dispatch, getState) => {
    if (!getState().user.token) return undefined;
    const mayWrite = unreadCounts();
    return inSession(() =>
      mainHttpClient.get<{ result: number }>('/api/community/messages/alert/count'),
    ).then((reply) => {
      if (reply && mayWrite())
        dispatch({ type: FETCH_MESSAGE_COUNT, messageCount: reply.data.result });
    });
  };

// Configuration kept by the service

/** `content` is a text or a document whose form depends on the key. */
export const fetchSingleDescription = <Content = any>(key: string) =>
  mainHttpClient.get<{ content: Content; [field: string]: any }>(
    '/v1/description_config_data/description_configs/_single_filter_by_key',
    { params: { key } },
  );

export const postProperNounsExplanation = (keys: string[]) =>
  mainHttpClient.post<List>('/v1/description_config_data/description_configs/_filter_by_keys', {
    keys,
  });

export const getStaticImage = async (key: string) =>
  mainHttpClient.get<List>(path`/v1/node_common/static_imgs/img/${key}`);

export const changeAgreement = async (key: string) =>
  mainHttpClient.get<{ needAgree: boolean; protocolVersion: any }>(
    path`/v1/user/popups/protocols/${key}/status`,
  );

export const operationModal = ({ position, barcode }: { position: string; barcode?: string }) =>
  mainHttpClient.get('/v1/activity/popularize_model', {
    params: { position, current_barcode: barcode },
  });

// App versions and reviews

export const appReviewInfo = (location: string, item_id?: string) =>
  mainHttpClient.get<{ result: boolean }>('/v1/common/app_review', {
    params: { location, item_id },
  });

export const newVersionsDetection = () =>
  mainHttpClient.get<{ show: boolean; content: any }>('/v1/common/app/update-remind/detect');

export const updateRemind = ({
  versionCode,
  versionChannel,
}: {
  versionCode: number | string;
  versionChannel?: string;
}) =>
  mainHttpClient.get('/v1/common/app/update-remind', {
    params: { version_code: versionCode, version_channel: versionChannel },
  });

// Sharing

export interface ShareQrcode {
  shareId: string;
  /** What the code says. */
  factUrl: string;
  qrcodeUrl: string;
}

/** A share waits no longer for its code, and goes without. */
const timeout = 8000;

export const getQrcodeUrl = async (qrcodeType: number | string) =>
  mainHttpClient.get<ShareQrcode>(path`/v1/wechat/share/qrcode/${qrcodeType}`, { timeout });

export const getQrcodeUrlV2 = (link_type: string, body = {}, app_alias = 'WECHAT_OFFICIAL') =>
  mainHttpClient.post<ShareQrcode>('/v1/wechat/unify_share', body, {
    params: { link_type, app_alias },
    timeout,
  });

export const postShareChannel = ({ channel, shareId }: { channel: string; shareId?: string }) =>
  mainHttpClient.post('/v1/wechat/unify_share/share_channel', { channel, shareId });

export const getShareInfo = (body: {
  module: string;
  anonymousId: string;
  routerUrl: string;
  siteName: string;
}) => mainHttpClient.post<{ shareId: string }>('/v1/user_ds/app_download_trace', body);

// A/B tests

export const getUserABTest = async ({ sceneType }: { sceneType: string }) =>
  mainHttpClient.get<{ canAccessTest: boolean; groupCode: string }>(
    path`/v1/ab_test/abtestings/${sceneType}/group_result_info`,
    { timeout: 3000 },
  );

export const postUserABTest = async ({
  sceneType,
  groupMarkId,
}: {
  sceneType: string;
  groupMarkId: string;
}) => mainHttpClient.post(path`/v1/ab_test/abtestings/${sceneType}/group_log`, { groupMarkId });

// Marks of what a user has done or seen once

/** `data` is empty until the mark exists. */
export const getUserHandleLog = (identify: string, type: string) =>
  mainHttpClient.get('/v1/user/handle-log', { params: { identify, type } });

export const postHandleLog = (body: { type: string; identify?: string }) =>
  mainHttpClient.post('/v1/user/handle-log', body);

export const submitUserHandleLog = (identify: string, type: string) =>
  postHandleLog({ identify, type });

export const postOpenLog = ({
  isOpenNotify,
  deviceId,
}: {
  isOpenNotify?: boolean;
  deviceId: string;
}) => mainHttpClient.post('/v1/user/open_logs', { isOpenNotify, deviceId });

// Documents from outside the gateway

/** The areas below the chosen ones, province first; none when there is no further level. */
export const getAreaData = async (codes: string[], env?: string): Promise<any[]> => {
  const [previous, last] = codes.slice(-2);
  if (last && last.length - previous.length > 2) return [];
  const folder = env === 'test' ? 'address_test' : 'address';
  const file = path`/snippets/${`${codes.join('_')}.json`}`;
  const response = await fetch(`${settings.staticHost}/${folder}${file}`);
  if (response.status === 404) return [];
  if (!response.ok) throw new Error(`Area data: status ${response.status}`);
  return response.json();
};

/** The boundaries of an area as GeoJSON; with `full` those of the areas within it. */
export const getMapBoundData = async (code: number | string, full = false) => {
  const file = path`/areas_v3/bound/${`${code}${full ? '_full' : ''}.json`}`;
  return mainHttpClient.get(settings.mapBoundaryHost + file, { useStatus: true, ignoreSign: true });
};
