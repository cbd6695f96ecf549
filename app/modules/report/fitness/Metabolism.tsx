import type { ImageRequireSource } from 'react-native';
import { StyleSheet } from 'react-native';
import { FONT_BLACK, spacing } from '@/components/tokens';
import { WhiteCard } from '@/components/WhiteCard';
import { CircleIconTextShow } from '../detail/widgets/CircleIconTextShow';
import { levelColor } from './levels';
import { Suggests } from './Suggests';
import type { FitnessClassItem, SportAdvice } from './types';

interface Props {
  title: string;
  dataSource: (Pick<FitnessClassItem, 'name' | 'value'> & { image: ImageRequireSource })[];
  suggests?: SportAdvice[];
}

/** How fast the body uses what it eats. */
export const Metabolism = ({ title, dataSource, suggests = [] }: Props) =>
  dataSource.length + suggests.length > 0 && (
    <WhiteCard style={styles.card}>
      <CircleIconTextShow
        title={title}
        dataSource={dataSource.map(({ image, name, value }) => ({
          image,
          name,
          value: value?.result ?? '',
          color: levelColor(value?.resultScore) ?? FONT_BLACK,
        }))}
      />
      <Suggests advise={suggests} />
    </WhiteCard>
  );

const styles = StyleSheet.create({ card: { gap: spacing.lg, marginHorizontal: spacing.lg } });
