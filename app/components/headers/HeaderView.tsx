import { type StyleProp, View, type ViewStyle } from 'react-native';
import { appConstants } from '@/core/constants';
import { NAVBAR_BG_COLOR, PURE_WHITE } from '../tokens';
import { HeaderRow, type HeaderRowProps } from './HeaderRow';

interface Props extends HeaderRowProps {
  /** Also fills the strip under the status bar. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A coloured header that pushes the content down. */
export const HeaderView = ({
  color = NAVBAR_BG_COLOR,
  titleColor = PURE_WHITE,
  style,
  ...row
}: Props) => (
  <View style={[{ paddingTop: appConstants.statusBarHeight, backgroundColor: color }, style]}>
    <HeaderRow {...row} titleColor={titleColor} />
  </View>
);
