import { LinearGradient } from 'expo-linear-gradient';
import { ImageBackground, StyleSheet, Text } from 'react-native';
import { fonts, PAGE_GROUND, PURE_WHITE, radii, textStyles } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import { cutString } from '@/core/utils';

interface Props {
  name?: string;
  /** An address, or a picture that ships with the app. */
  image?: string | number;
  peopleCount?: number;
}

/** The picture of a questionnaire with its name and how many have answered. */
export const Header = ({ name, image, peopleCount }: Props) => (
  <ImageBackground
    accessible={false}
    source={typeof image === 'number' ? image : { uri: image }}
    style={styles.panel}
  >
    <LinearGradient
      colors={['rgba(0, 0, 0, 0.5)', 'rgba(0, 0, 0, 0.15)', 'rgba(0, 0, 0, 0.55)']}
      style={StyleSheet.absoluteFill}
    />
    <Text accessibilityRole="header" style={styles.name}>
      {name}
    </Text>
    {peopleCount !== undefined && (
      <Text style={styles.label}>
        参与人数
        {'\n'}
        <Text style={styles.count}>{cutString(peopleCount)}</Text>
      </Text>
    )}
  </ImageBackground>
);

const width = screenMetrics.window.width - 40;

const styles = StyleSheet.create({
  panel: {
    width,
    minHeight: width * 0.597,
    justifyContent: 'space-between',
    padding: 20,
    borderRadius: radii.button,
    overflow: 'hidden',
    backgroundColor: PAGE_GROUND,
  },
  name: { ...fonts.semibold, fontSize: 24, lineHeight: 34, color: PURE_WHITE },
  label: { ...textStyles.note, color: PURE_WHITE },
  count: { ...fonts.semibold, fontSize: 20, lineHeight: 28, color: PURE_WHITE },
});
