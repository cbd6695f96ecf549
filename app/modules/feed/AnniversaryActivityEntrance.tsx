import { StyleSheet, TouchableOpacity } from 'react-native';
import { ImageScaled } from '@/components/ImageScaled';
import { getWebUrl, staticOSSUrl } from '@/core/environment';
import { dlParse } from '@/navigation/deepLinks';

/** The banner of the tenth anniversary. */
export const AnniversaryActivityEntrance = () => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel="十周年庆典"
    onPress={() => dlParse(`${getWebUrl()}/activity/anniversary`)}
    style={styles.entrance}
  >
    <ImageScaled
      uri={`${staticOSSUrl}/activity/anniversary/app_home_ad_bar.png`}
      resizeMode="contain"
    />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ entrance: { marginHorizontal: 20, marginVertical: 10 } });
