import type { BaseStore } from './BaseStore';
import type { FeedStore } from './FeedStore';
import type { InsightStore } from './InsightStore';
import type { RemoteConfigStore } from './RemoteConfigStore';
import type { SctStore } from './SctStore';
import type { TabbarConfigStore } from './TabbarConfigStore';
import type { TabbarReminderStore } from './TabbarReminderStore';

/** An area adds its own stores here: `declare module '@/core/stores/storeMap'`. */
export interface StoreMap {
  feedStore: FeedStore;
  sctStore: SctStore;
  tabbarReminderStore: TabbarReminderStore;
  insightStore: InsightStore;
  tabbarConfigStore: TabbarConfigStore;
  remoteConfigStore: RemoteConfigStore;
}

/**
 * The observable stores in use, by name. A store enters it when its module first runs, so the map
 * loads none of them; code that needs a certain store imports that store.
 */
export const storeMap: Partial<StoreMap> = {};

/** Enters the single instance of a store and gives it back. */
export function addStore<Name extends keyof StoreMap>(
  name: Name,
  store: StoreMap[Name] & BaseStore,
): StoreMap[Name] {
  storeMap[name] = store;
  return store;
}
