import { Image } from 'react-native';
import type { GeneCardRecord } from '../types';
import { type BodyProps, CardBody, Description, headerSize } from './CardBody';
import { Chart } from './Chart';

type Props = BodyProps & Pick<GeneCardRecord, 'img' | 'ratio'>;

/** The chart shows only for a gene that few people have. */
const isRare = (ratio: unknown): ratio is number => typeof ratio === 'number' && ratio <= 40;

/** A trait or a finding about health. */
export const GeneReportCard = ({ name, itemName, description, img, ratio, onClick }: Props) => (
  <CardBody
    header={<Image source={{ uri: img }} style={headerSize} />}
    title={name}
    itemName={itemName}
    onClick={onClick}
  >
    {isRare(ratio) && <Chart ratio={ratio} />}
    <Description>{description}</Description>
  </CardBody>
);
