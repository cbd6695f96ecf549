import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';
import { stateStore } from '@/core/state/store';
import { sctStore } from '@/core/stores/SctStore';
import { navigator } from '@/navigation/navigator';
import { lookUpAgain } from '../lookUpAgain';

/**
 * A link may ask for a barcode while another kit is being bound. That binding goes on if the user
 * comes back to it, and gives way once the new kit is accepted.
 */
export const useEarlierBinding = () => {
  const own = useContext(NavigationRouteContext)?.key;
  const [earlier] = useState(() => {
    const stack = navigator.getCurrentRouteStack();
    const start = stack.findIndex(({ routeName }) => routeName === 'sct/barcode');
    const end = stack.findIndex(({ key }) => key === own);
    return {
      screens: stack.slice(Math.max(start, 0), Math.max(end, 0)).map(({ key }) => key),
      binding: sctStore.bindingSctData,
      info: sctStore.waitingInfo ?? stateStore.getState().user.checkProgressInfo,
    };
  });
  const isThere = useRef(earlier.screens.length > 0 && !!earlier.binding.barcode);

  useEffect(() => {
    if (isThere.current) sctStore.waitingInfo = earlier.info;
    return () => {
      sctStore.waitingInfo = undefined;
      // The end of a session takes the binding away.
      const { barcode } = sctStore.bindingSctData;
      const isKept = isThere.current && barcode === earlier.binding.barcode;
      if (isKept) void lookUpAgain(earlier.info);
    };
  }, [earlier]);

  return {
    isThere,
    replace: () => {
      isThere.current = false;
      sctStore.waitingInfo = undefined;
      navigator.closeScreens(({ key }) => earlier.screens.includes(key));
    },
  };
};
