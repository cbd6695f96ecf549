import { nativeModule } from './nativeModule';

/** iOS fills `idfa`, Android the others; empty where the system doesn't give them away. */
export interface DeviceIdentifiers {
  idfa: string;
  imei: string;
  mac: string;
  imsi: string;
}

interface IdentifierModule {
  getImei(): Promise<Partial<DeviceIdentifiers>>;
}

export const getDeviceIdentifiers = async (): Promise<DeviceIdentifiers> => ({
  idfa: '',
  imei: '',
  mac: '',
  imsi: '',
  ...(await nativeModule<IdentifierModule>('DeviceIdentifiers')?.getImei()),
});
