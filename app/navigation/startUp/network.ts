import { appEvents, eventType } from '@/core/appEvents';
import { klapp } from '@/core/klapp';
import { toastService } from '@/core/overlays/toastService';
import { getConnectivity, watchConnectivity } from '@/platform/connectivity';
import { networkOffTip } from './networkOffTip';

export const netWorkTipToggle = ({ connectionType }: { connectionType: string }) => {
  const wasOff = klapp.connectivity === 'none';
  klapp.connectivity = connectionType;
  if (connectionType === 'none') networkOffTip.show();
  else networkOffTip.off();
  if (wasOff && connectionType !== 'none') appEvents.emit(eventType.networkIsBack);
};

const apply = (connectionType: string) => netWorkTipToggle({ connectionType });

export const netInfoListener = () => watchConnectivity(apply);

export const queryNetwork = () =>
  getConnectivity().then(apply, ({ errorMsg, message }) =>
    toastService.show({ type: 'warn', message: errorMsg ?? message }),
  );
