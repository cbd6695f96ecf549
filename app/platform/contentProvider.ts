import { nativeModule, unavailable } from './nativeModule';

interface ContentProviderModule {
  provideData(name: string, json: string): void | Promise<void>;
}

/** Hands a record to the service's other apps; only apps signed with the same key may read it. */
export const provideData = async (name: string, json: string): Promise<void> => {
  const provider = nativeModule<ContentProviderModule>('KLContentProvider');
  if (!provider) throw unavailable('Sharing data with other apps');
  await provider.provideData(name, json);
};
