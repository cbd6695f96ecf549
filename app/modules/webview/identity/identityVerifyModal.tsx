import { Keyboard } from 'react-native';
import { appEvents, eventType } from '@/core/appEvents';
import { screenLayer } from '@/core/overlays/screenLayer';
import { IdentityVerifyModalContent, type SheetProps } from './IdentityVerifyModalContent';

interface SheetOptions extends Omit<SheetProps, 'isVisible' | 'onClosed'> {
  /** The soft keyboard goes unless this is false. */
  dismissKeyboard?: boolean;
  /** Another sheet has taken the place of this one, or the session has ended. */
  onReplaced?: () => void;
}

let panel: { close: () => void; replace: () => void } | undefined;

/** Name and identity number must not stay in sight after a logout. */
appEvents.on(eventType.CLEAR_STORE, () => {
  panel?.replace();
  panel = undefined;
});

/** The one sheet of the verification, above every screen. */
export const identityVerifyModal = {
  show({ dismissKeyboard = true, onReplaced, ...options }: SheetOptions) {
    if (dismissKeyboard) Keyboard.dismiss();
    panel?.replace();
    const draw = (isVisible: boolean) => (
      <IdentityVerifyModalContent
        scene={options.scene}
        onSuccess={(result) => {
          options.onSuccess(result);
          identityVerifyModal.destroy();
        }}
        onFail={(failure) => {
          options.onFail(failure);
          identityVerifyModal.destroy();
        }}
        onCancel={() => {
          options.onCancel();
          identityVerifyModal.destroy();
        }}
        isVisible={isVisible}
        onClosed={() => layer.destroy()}
      />
    );
    const layer = screenLayer.mount(draw(true));
    panel = {
      close: () => layer.update(draw(false)),
      replace: () => {
        layer.destroy();
        onReplaced?.();
      },
    };
  },

  destroy() {
    const closing = panel;
    panel = undefined;
    closing?.close();
  },
};
