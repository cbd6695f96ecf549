export const areNotificationsAllowed = async (): Promise<boolean> =>
  'Notification' in globalThis && Notification.permission === 'granted';
