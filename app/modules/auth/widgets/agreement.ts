import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { deviceEvents } from '@/core/appEvents';

const agreementDidChange = 'agreementDidChange';

/** What the screen in front has told last, for a field that begins anew. */
let newest = false;

/**
 * Tells everybody who asks for the agreement how it stands on this screen: at first, after a
 * change, and again when the screen comes back to the front.
 */
export const useAgreementSender = (agree: boolean) => {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    const send = () => {
      newest = agree;
      deviceEvents.emit(agreementDidChange, { agree });
    };
    send();
    return navigation?.addListener('focus', send);
  }, [agree, navigation]);
};

/** Whether the user has agreed, according to the screen in front. */
export const useAgreement = () => {
  const [isAgree, setIsAgree] = useState(() => newest);
  useEffect(() => {
    const subscription = deviceEvents.addListener(agreementDidChange, ({ agree }) =>
      setIsAgree(agree),
    );
    return () => subscription.remove();
  }, []);
  return isAgree;
};
