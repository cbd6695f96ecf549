import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { DialogWindow } from '@/components/overlays/DialogWindow';
import { TipsCard } from '@/components/overlays/TipsCard';
import { fonts, PURE_WHITE, radii, spacing, textStyles } from '@/components/tokens';
import { navigator } from '@/navigation/navigator';

export interface GeneCardData {
  /** Address of the card's picture. */
  img?: string;
  name?: string;
  backgroundColor?: string;
  itemId?: string;
}

interface Props {
  closeModal?: () => void;
  data?: GeneCardData;
  showNextModal?: () => void;
}

/** Tells of a new gene card and leads to it. */
export const GeneCard = ({ closeModal = () => {}, data = {}, showNextModal }: Props) => {
  const { img, name, itemId } = data;
  const color = data.backgroundColor || '#2d354b';
  const gotoGeneCardDetail = () => {
    closeModal();
    navigator.push('v2/report/gene-card/single-card-detail', { itemId });
  };
  const handlePressClose = () => {
    closeModal();
    if (showNextModal) setTimeout(showNextModal, 500);
  };

  return (
    <DialogWindow visible label="你有一张新的基因卡片" onRequestClose={() => {}}>
      <TipsCard width={275} backgroundColor={color} onClose={handlePressClose}>
        <Image source={{ uri: img }} resizeMode="cover" style={styles.picture} />
        <View style={styles.texts}>
          <Text accessibilityRole="header" style={styles.title}>
            你有一张新的基因卡片
          </Text>
          <Text style={styles.name}>「{name}」</Text>
          <Pressable
            accessibilityRole="button"
            onPress={gotoGeneCardDetail}
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          >
            <Text style={[styles.label, { color }]}>立即查看</Text>
          </Pressable>
        </View>
      </TipsCard>
    </DialogWindow>
  );
};

const styles = StyleSheet.create({
  picture: { width: '100%', height: 178 },
  texts: { alignItems: 'center', padding: spacing.xl },
  title: { ...textStyles.secondary, color: PURE_WHITE, opacity: 0.85 },
  name: { ...textStyles.headline, marginTop: spacing.xs, color: PURE_WHITE, textAlign: 'center' },
  button: {
    alignSelf: 'stretch',
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: spacing.xl,
    borderRadius: radii.button,
    backgroundColor: PURE_WHITE,
  },
  pressed: { opacity: 0.8 },
  label: { ...fonts.semibold, fontSize: 16 },
});
