import { submitUserHandleLog } from '@/core/api/common';
import { guideTipsPopup } from '@/core/overlays/guideTipsPopup';
import { dlParse } from '@/navigation/deepLinks';
import { hub, type OperationModalItem } from './hub';

/** Shows the next notice of the page. One left by a pressed button waits for the next focus. */
export const showModalsHandle = () => {
  const [item, ...others] = hub.operationModals;
  if (!item) return;
  hub.operationModals = others;
  const { picUrl, subTitle, subTitleColor, handleIdentify, handleType = '', ...tips } = item;
  guideTipsPopup.show({
    ...tips,
    image: picUrl,
    message: subTitle,
    messageColor: subTitleColor,
    handlePress: dlParse,
    handlePressClose: showModalsHandle,
  });
  if (handleIdentify) submitUserHandleLog(handleIdentify, handleType).catch(() => {});
};

export const showModals = (items?: OperationModalItem[]) => {
  hub.operationModals = Array.isArray(items) ? items : [];
  showModalsHandle();
};
