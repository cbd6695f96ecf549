import { StyleSheet, Text } from 'react-native';
import { FONT_RED, spacing, textStyles } from '@/components/tokens';
import type { SctStatus } from '@/core/sampleTypes';
import { ExpressStatus, ExpressType } from './statusRecord';

interface Props {
  status: Partial<SctStatus>;
  /** On the card of one kit of a set. */
  inCard?: boolean;
}

export const StatusDescription = ({ status, inCard = false }: Props) => {
  const { notice, notExpectedDescription, normalDescription, extras } = status;
  const text = notice || notExpectedDescription || normalDescription;
  const { expressStatus, type } = extras?.express ?? {};
  const mayBeSent =
    !inCard && expressStatus === ExpressStatus.canBackToSend && type === ExpressType.bind;
  if (!text) return null;
  return (
    <Text
      style={[
        inCard ? styles.inCard : styles.inPage,
        !!(notice || notExpectedDescription) && styles.urgent,
      ]}
    >
      {text}
      {mayBeSent && '\n（如已回寄，请忽略）'}
    </Text>
  );
};

const styles = StyleSheet.create({
  inPage: { ...textStyles.body, marginTop: spacing.sm, textAlign: 'center' },
  inCard: { ...textStyles.secondary, marginTop: spacing.xs },
  urgent: { color: FONT_RED },
});
