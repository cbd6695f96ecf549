/** Whether the system shows this app's notifications in any form. */
export const areNotificationsAllowed = async (): Promise<boolean> => {
  const { getPermissionsAsync } = await import('expo-notifications');
  const { granted, ios } = await getPermissionsAsync();
  return granted || [ios?.allowsAlert, ios?.allowsBadge, ios?.allowsSound].includes(true);
};
