import { buildKind } from './buildKind';

interface Connection extends EventTarget {
  type?: string;
}

const connection = (navigator as { connection?: Connection }).connection;

// The sample gateway's start page, which shows the app in a frame, can take the network away.
let isCutOff = false;
if (!buildKind.isRelease && window.parent !== window) {
  window.addEventListener('message', ({ source, data }) => {
    if (source !== window.parent || typeof data?.isOffline !== 'boolean') return;
    isCutOff = data.isOffline;
    window.dispatchEvent(new Event(isCutOff ? 'offline' : 'online'));
  });
}

// Only browsers on phones know the type; a computer's line has no data plan to spare.
const connectionType = (): string =>
  isCutOff || !navigator.onLine ? 'none' : (connection?.type ?? 'wifi');

export const getConnectivity = async (): Promise<string> => connectionType();

export const watchConnectivity = (onChange: (type: string) => void): (() => void) => {
  const report = () => onChange(connectionType());
  window.addEventListener('online', report);
  window.addEventListener('offline', report);
  connection?.addEventListener('change', report);
  return () => {
    window.removeEventListener('online', report);
    window.removeEventListener('offline', report);
    connection?.removeEventListener('change', report);
  };
};
