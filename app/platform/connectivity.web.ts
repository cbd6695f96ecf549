interface Connection extends EventTarget {
  type?: string;
}

const connection = (navigator as { connection?: Connection }).connection;

// Only browsers on phones know the type; a computer's line has no data plan to spare.
const connectionType = (): string => (navigator.onLine ? (connection?.type ?? 'wifi') : 'none');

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
