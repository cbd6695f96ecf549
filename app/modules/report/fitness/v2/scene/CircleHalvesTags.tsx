import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { ACTION_BLUE, PURE_WHITE, textStyles } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import { GreyCard } from './GreyCard';

interface Props {
  /** An address, or a picture that ships with the app. */
  centerIcon?: ImageSourcePropType | string;
  labelList: string[];
  radius?: number;
  centerLocation?: { x: number; y: number };
}

const HEIGHT = 260;
const RING = 176;
const PICTURE = 100;
const TURN = 30;
const width = screenMetrics.window.width - 40;

/** Where the labels go before the whole ring is turned: from the top on, clockwise. */
export const placeLabels = (labels: string[], radius: number, center: { x: number; y: number }) => {
  const step = Math.round(360 / labels.length);
  return labels.map((label, index) => {
    const angle = (index * step * Math.PI) / 180;
    // How wide a label is comes from its length: it needn't be measured first.
    return {
      left: center.x + radius * Math.sin(angle) - (15 * label.length + 22) / 2,
      top: center.y - radius * Math.cos(angle) - 16,
    };
  });
};

/** Labels on a ring around a picture. */
export const CircleHalvesTags = ({
  centerIcon,
  labelList,
  radius = RING / 2,
  centerLocation = { x: width / 2, y: HEIGHT / 2 },
}: Props) => {
  const places = placeLabels(labelList, radius, centerLocation);
  return (
    <GreyCard style={styles.card}>
      <View style={styles.ring} />
      <View style={[StyleSheet.absoluteFill, styles.turned]}>
        <Image
          accessible={false}
          source={typeof centerIcon === 'string' ? { uri: centerIcon } : centerIcon}
          style={[styles.picture, styles.upright]}
        />
        {labelList.map((label, index) => (
          <View key={index} style={[styles.label, styles.upright, places[index]]}>
            <Text allowFontScaling={false} style={styles.text}>
              {label}
            </Text>
          </View>
        ))}
      </View>
    </GreyCard>
  );
};

const styles = StyleSheet.create({
  card: { height: HEIGHT, overflow: 'hidden' },
  ring: {
    position: 'absolute',
    top: (HEIGHT - RING) / 2,
    left: (width - RING) / 2,
    width: RING,
    height: RING,
    borderWidth: 2,
    borderColor: PURE_WHITE,
    borderRadius: RING / 2,
  },
  turned: { transform: [{ rotate: `-${TURN}deg` }] },
  upright: { transform: [{ rotate: `${TURN}deg` }] },
  picture: {
    position: 'absolute',
    top: (HEIGHT - PICTURE) / 2,
    left: (width - PICTURE) / 2,
    width: PICTURE,
    height: PICTURE,
    borderRadius: PICTURE / 2,
  },
  label: {
    position: 'absolute',
    justifyContent: 'center',
    height: 32,
    paddingHorizontal: 11,
    borderRadius: 16,
    backgroundColor: PURE_WHITE,
  },
  text: { ...textStyles.secondary, color: ACTION_BLUE },
});
