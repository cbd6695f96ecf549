import { useIsFocused } from '@react-navigation/native';
import { type ComponentProps, useState } from 'react';
import { textParam } from '@/core/routeParams';
import { getBarcode } from '@/core/state/selectors';
import { useAppSelector } from '@/core/state/store';
import { getUrlParams } from '@/core/utils';
import { WebPage } from './WebPage';

type Props = ComponentProps<typeof WebPage>;

const namesPerson = ({ barcode, personId, webUri }: Props) =>
  !!(textParam(barcode) || textParam(personId) || getUrlParams(textParam(webUri)).app_barcode);

/**
 * A page with a person's results. Like the app's own screens it belongs to whoever is current, unless
 * it was opened for somebody; it changes once it is in front, as the pages' hub knows only one.
 */
export const ResultPage = (props: Props) => {
  const current = useAppSelector((state) => getBarcode(state));
  const isFocused = useIsFocused();
  const [isFixed] = useState(() => namesPerson(props));
  const [shown, setShown] = useState(current);
  // While a session ends there is nobody.
  if (!isFixed && isFocused && current && current !== shown) setShown(current);
  // The page itself writes its barcode into the route.
  const barcode = isFixed || props.barcode === shown ? props.barcode : undefined;
  return <WebPage key={shown} {...props} barcode={barcode} />;
};
