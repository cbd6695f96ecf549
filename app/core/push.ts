/** What the shell asks of the push module. */
export interface PushModule {
  /** Starts listening to notifications; an opened one leads to its target from then on. */
  addOpenNotificationListener(): void;
  /** Each sends its part of this installation's push record when it has changed. */
  putIsOpenNotify(): void;
  putRegistrationID(): void;
  /** Leads to the target of a notification that was kept, after a pause of so many milliseconds. */
  openNotification(notification: unknown, pause?: number): void;
}

let load: () => Promise<PushModule | undefined> = async () => undefined;

/** The module is needed only after the first screen: whoever owns it registers the way to it. */
export const registerPush = (loadModule: () => Promise<PushModule>) => {
  load = loadModule;
};

/** Undefined in a build without the module. */
export const loadPush = () => load();
