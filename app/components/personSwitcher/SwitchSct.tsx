import { StyleSheet } from 'react-native';
import { SlidingModal } from '../SlidingModal';
import { PersonPanel } from './PersonPanel';

interface Props {
  isVisible: boolean;
  /** Asks the owner to hide the panel; with false when it was dismissed. */
  closeModal: (isVisible?: false) => void;
}

/** Slides the account's tested persons in from the left, to make another one current. */
export const SwitchSct = ({ isVisible, closeModal }: Props) => (
  <SlidingModal
    isVisible={isVisible}
    from="left"
    duration={500}
    onDismiss={() => closeModal(false)}
    style={styles.panel}
  >
    <PersonPanel closeModal={closeModal} />
  </SlidingModal>
);

const styles = StyleSheet.create({ panel: { right: 60, backgroundColor: '#fff' } });
