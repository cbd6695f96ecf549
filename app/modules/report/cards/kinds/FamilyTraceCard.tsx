import { Image } from 'react-native';
import type { GeneCardRecord } from '../types';
import { type BodyProps, CardBody, Description, headerSize } from './CardBody';

type Props = BodyProps & Pick<GeneCardRecord, 'img'>;

/** A trace of the family in the genes. */
export const FamilyTraceCard = ({ name, itemName, description, img, onClick }: Props) => (
  <CardBody
    header={<Image source={{ uri: img }} style={headerSize} />}
    title={name}
    itemName={itemName}
    onClick={onClick}
  >
    <Description>{description}</Description>
  </CardBody>
);
