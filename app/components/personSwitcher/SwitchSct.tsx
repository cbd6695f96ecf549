import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { SlidingModal } from '../SlidingModal';
import { PURE_WHITE } from '../tokens';
import { PersonPanel } from './PersonPanel';

interface Props {
  isVisible: boolean;
  /** Asks the owner to hide the panel; with false when it was dismissed. */
  closeModal: (isVisible?: false) => void;
  /** The panel has slid out. */
  onClosed?: () => void;
}

/** Slides the account's tested persons in from the left, to make another one current. */
export const SwitchSct = ({ isVisible, closeModal, onClosed }: Props) => {
  const next = useRef<() => void>(undefined);
  const handleClosed = () => {
    onClosed?.();
    next.current?.();
    next.current = undefined;
  };
  return (
    <SlidingModal
      isVisible={isVisible}
      from="left"
      duration={500}
      onDismiss={() => closeModal(false)}
      onClosed={handleClosed}
      style={styles.panel}
    >
      <PersonPanel
        closeModal={closeModal}
        runWhenClosed={(action) => {
          next.current = action;
        }}
      />
    </SlidingModal>
  );
};

const styles = StyleSheet.create({ panel: { right: 60, backgroundColor: PURE_WHITE } });
