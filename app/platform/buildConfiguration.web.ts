import { apiEnvironmentKey, buildKind, defaultApiEnvironment } from './buildKind';

export { buildKind as buildConfigure };

export const getApiEnvironment = (): string =>
  localStorage.getItem(apiEnvironmentKey) ?? defaultApiEnvironment;

export const saveAPIEnvironment = (name: string) => localStorage.setItem(apiEnvironmentKey, name);
