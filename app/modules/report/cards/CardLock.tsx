import { IconFont } from '@/components/IconFont';

interface Props {
  fillColor?: string;
  top?: number;
  right?: number;
}

/** In the corner of a card that has to be unlocked. */
export const CardLock = ({ fillColor = '#c1c1ca', top = 6, right = 6 }: Props) => (
  <IconFont
    name="ic_16_update"
    size={16}
    color={fillColor}
    style={{ position: 'absolute', top, right }}
  />
);
