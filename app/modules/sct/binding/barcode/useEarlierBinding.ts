import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { sctStore } from '@/core/stores/SctStore';
import { navigator } from '@/navigation/navigator';

/**
 * A link may ask for a barcode while another kit is being bound. That binding goes on if the user
 * comes back to it, and gives way once the new kit is accepted.
 */
export const useEarlierBinding = () => {
  const own = useContext(NavigationRouteContext)?.key;
  const [screens, setScreens] = useState(() => {
    const stack = navigator.getCurrentRouteStack();
    const start = stack.findIndex(({ routeName }) => routeName === 'sct/barcode');
    const end = stack.findIndex(({ key }) => key === own);
    const isThere = !!sctStore.bindingSctData.barcode;
    return isThere ? stack.slice(Math.max(start, 0), Math.max(end, 0)).map(({ key }) => key) : [];
  });
  return {
    isThere: screens.length > 0,
    replace: () => {
      setScreens([]);
      navigator.closeScreens(({ key }) => screens.includes(key));
    },
  };
};
