import { klapp } from '@/core/klapp';
import { toastService } from '@/core/overlays/toastService';
import { getConnectivity, watchConnectivity } from '@/platform/connectivity';
import { networkOffTip } from './networkOffTip';

export const netWorkTipToggle = ({ connectionType }: { connectionType: string }) => {
  klapp.connectivity = connectionType;
  if (connectionType === 'none') networkOffTip.show();
  else networkOffTip.off();
};

const apply = (connectionType: string) => netWorkTipToggle({ connectionType });

export const netInfoListener = () => watchConnectivity(apply);

export const queryNetwork = () =>
  getConnectivity().then(apply, ({ errorMsg, message }) =>
    toastService.show({ type: 'warn', message: errorMsg ?? message }),
  );
