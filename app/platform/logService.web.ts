import { buildKind } from './buildKind';

export const startLogService = () => {};

/** The browser has no log service; development builds show what would have been sent. */
export const addLog = (topic: string, record: object) => {
  if (!buildKind.isRelease) console.debug('[log service]', topic, record);
};
