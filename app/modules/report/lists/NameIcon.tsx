import { View } from 'react-native';
import { numberParam } from '@/core/routeParams';
import { Medal } from './Medal';

interface Props {
  /** 0 or missing when the gene is not rare. */
  rareGeneStar?: number;
  size?: number;
}

/** Marks a name whose result rests on a rare gene. */
export const NameIcon = ({ rareGeneStar, size = 14 }: Props) =>
  numberParam(rareGeneStar) ? (
    <View accessible accessibilityRole="image" accessibilityLabel="稀有基因">
      <Medal size={size} />
    </View>
  ) : null;
