import { StyleSheet, View } from 'react-native';
import { pictures as first } from '../icons/first.generated';
import { pictures } from '../icons/pictures.generated';
import { MultiColorIcon, type PictureName } from '../MultiColorIcon';
import { CORNFLOWER_BLUE, spacing } from '../tokens';
import { Sample, Samples } from './Samples';

const whiteOnes = ['dearfriend', 'ic_24_loading_white'];

export const Pictures = () => (
  <Samples>
    {(Object.keys({ ...first, ...pictures }) as PictureName[]).map((name) => (
      <Sample key={name} name={name}>
        <View style={whiteOnes.includes(name) && styles.dark}>
          <MultiColorIcon name={name} />
        </View>
      </Sample>
    ))}
  </Samples>
);

const styles = StyleSheet.create({
  dark: { padding: spacing.sm, backgroundColor: CORNFLOWER_BLUE },
});
