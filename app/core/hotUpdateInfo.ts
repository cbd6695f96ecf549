/** Identifies the running script package; 0 and "" are what the store release itself carries. */
export const hotUpdateInfo = {
  hotUpdateVersion: Number(process.env.EXPO_PUBLIC_KELPA_HOT_UPDATE_VERSION || 0),
  updateLabel: process.env.EXPO_PUBLIC_KELPA_UPDATE_LABEL || '',
};
