import { stateStore } from '@/core/state/store';
import { navigator } from '@/navigation/navigator';
import { handleBindPersonNext } from '../handleBindPersonNext';

/** Asks first what has to be settled about the kit itself, each time one of these steps ends. */
export const goOnAfterChecks = (currentField: 'instructions' | 'researchAgree') => {
  const goOn = () => handleBindPersonNext({ currentField });
  const { upgradeExperimentOptions, coupleBarcode } = stateStore.getState().user.checkProgressInfo;
  if (upgradeExperimentOptions?.length) {
    navigator.push('sct/bind/upgrade-check', { callback: goOn });
    return undefined;
  }
  if (coupleBarcode?.barcode) {
    navigator.push('sct/bind/couple-check', { defaultCallback: goOn });
    return undefined;
  }
  return goOn();
};
