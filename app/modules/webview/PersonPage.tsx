import { type ComponentProps, useState } from 'react';
import { textParam } from '@/core/routeParams';
import { useShownBarcode } from './useShownBarcode';
import { WebPage } from './WebPage';

type Props = ComponentProps<typeof WebPage>;

const namesPerson = ({ barcode, personId, webUri }: Props) =>
  !!(textParam(barcode) || textParam(personId) || /barcode=[^&]/.test(textParam(webUri) ?? ''));

/**
 * A page with a person's results, or what is offered to her. Like the app's own screens it belongs to
 * whoever is current, unless it was opened for somebody.
 */
export const PersonPage = (props: Props) => {
  const [isFixed] = useState(() => namesPerson(props));
  const shown = useShownBarcode(isFixed);
  // The page itself writes its barcode into the route.
  const barcode = isFixed || props.barcode === shown ? props.barcode : undefined;
  return <WebPage key={shown} {...props} barcode={barcode} />;
};
