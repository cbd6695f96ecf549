import { v1 as timeBasedId } from 'uuid';
import { hotUpdateInfo } from '@/core/hotUpdateInfo';
import { pageTitleMap } from '@/core/pageTitles';
import { redact } from '@/core/redact';
import { stateStore } from '@/core/state/store';
import { device, getDeviceId, getModel } from '@/platform/device';
import { addLog } from '@/platform/logService';
import { navigator } from './navigator';

const topics = [
  'ENTER_APP',
  'BUY_ENTRANCE',
  'CLICK_SUBMIT_ORDER_BUTTON',
  'ENTER_ORDER_PAY_PAGE',
  'CLICK_PAY_BUTTON',
  'UPGRADE_ENTRANCE',
  'ACCELERATE_ENTRANCE',
  'CASH_ENTRANCE',
  'TRIAL_SHARE_ENTRANCE',
  'GENETIC_CONTRAST_ENTRANCE',
  'CLICK_START_CONTRAST_BUTTON',
  'SELECT_DETECTION_PROJECT',
  'CLICK_GENETIC_CONTRAST_TREE_NODE',
  'ADD_GENETIC_CLICK_CONFIRM_BUTTON',
  'ADD_GENETIC_CLICK_SCAN_ADD_BUTTON',
  'ADD_GENETIC_SCAN_BIND',
  'ADD_GENETIC_SCAN_ALBUM',
  'ADD_GENETIC_ADD_SUCCESS',
  'Y_FULL_SEQUENCE_ENTRANCE',
  'VIEW_GENEALOGY_DETAIL_PAGE',
  'GENEALOGY_CLICK_MORE_BUTTON',
  'GENEALOGY_POP_CLICK_CREATE_BUTTON',
  'CLICK_CREATE_FAMILY_TREE_BUTTON',
  'SHARE_SUCCESS',
  'FISSION_ACTIVITY_ENTRANCE',
  'VIEW_PAGE_EVENT',
  'STAY_PAGE_DURATION_EVENT',
  'VIEW_HEALTH_REPORT_PAGE',
  'VIEW_SCENES_PAGE',
  'PROJECT_ENTRANCE',
  'SCREEN_SHOT_EVENT',
  'SHARE_ENTRANCE',
  'VIEW_GENE_CARD_EVENT',
  'FIRST_VIEW_REPORT_CARD_EVENT',
  'CLICK_START_GENE_BUTTON',
  'GENE_CARD_LIST_ENTRANCE',
  'LICENSE_AGREEMENT_EVENT',
  'GENE_CARD_SHARE_UNLOCK_BUTTON',
  'CLICK_PUSH_MESSAGE',
  'DISPLAY_LAYER',
  'VIEW_COMMUNITY_MODULE',
  'HOT_UPDATE_SUCCESS',
  'HOT_UPDATE_FAIL',
  'APP_SHARE_SUCCESS',
  'APP_POP_EVENT',
  'CLICK_BUTTON',
  'LOGIN_SUCCESS',
  'ERROR_CATCH',
] as const;

type TrackTopic = (typeof topics)[number];

/** Every topic under its own name. */
export const trackTopics = Object.fromEntries(topics.map((topic) => [topic, topic])) as {
  [topic in TrackTopic]: topic;
};

const allowedFields = [
  'sitename',
  'account_id',
  'duration',
  'referrer',
  'router',
  'page_title',
  'purpose',
  'params',
  'event_id',
  'phase',
];

const clientFields = async () => {
  const deviceId = await getDeviceId();
  const model = await getModel();
  return {
    'client.device_id': deviceId,
    'client.app_version': device.appVersion,
    'client.hot_patch': hotUpdateInfo.hotUpdateVersion,
    'client.manufacturer': device.manufacturer,
    'client.os': device.os,
    'client.model': model,
    'client.system_version': device.systemVersion,
  };
};

const send = async (topic: TrackTopic, fields: Record<string, unknown>, endOnly: boolean) => {
  const client = await clientFields();
  // Read only now: the record carries the account and the screen of the moment it leaves.
  const router = navigator.getCurrentRouteId();
  const record: Record<string, unknown> = {
    account_id: stateStore.getState().user.userId,
    sitename: 'APP',
    router,
    page_title: pageTitleMap[router] ?? '',
    ...fields,
    params: { ...(fields.params as object | undefined) },
    event_id: fields.event_id || timeBasedId(),
  };
  const allowed = endOnly ? ['event_id', 'phase'] : allowedFields;
  const kept = allowed.filter((name) => record[name] !== undefined);
  await addLog(topic, {
    ...(endOnly ? {} : client),
    ...(redact(Object.fromEntries(kept.map((name) => [name, record[name]]))) as object),
  });
};

/** Sends one record to the log service. Never rejects. */
export const tracker = async (
  topic: TrackTopic,
  fields: Record<string, unknown> = {},
  endOnly = false,
): Promise<void> => {
  await send(topic, fields, endOnly).catch(() => {});
};

/** Does nothing: many places still call it, but the service behind it is gone. */
export const track = (_topic: string, _properties?: object) => {};
