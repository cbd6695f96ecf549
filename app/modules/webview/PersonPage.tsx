import { type ComponentProps, useState } from 'react';
import { textParam } from '@/core/routeParams';
import { getBarcode } from '@/core/state/selectors';
import { stateStore } from '@/core/state/store';
import { leaveQuestions } from '@/navigation/navigator';
import { isBigReportRoute } from './address';
import { useShownBarcode } from './useShownBarcode';
import { WebPage } from './WebPage';

type Props = ComponentProps<typeof WebPage>;

const namesPerson = ({ barcode, personId, webUri }: Props) =>
  !!(textParam(barcode) || textParam(personId) || /barcode=[^&]/.test(textParam(webUri) ?? ''));

/** Who shops without a kit isn't disturbed by an example that comes late. */
const isForNobody = ({ route }: Props) =>
  !isBigReportRoute(route.id) && !getBarcode(stateStore.getState());

/**
 * A page with a person's results, or what is offered to her. Like the app's own screens it belongs to
 * whoever is current, unless it was opened for somebody.
 */
export const PersonPage = (props: Props) => {
  const [isFixed] = useState(() => namesPerson(props) || isForNobody(props));
  const isWriting = leaveQuestions.has(props.navigation.state.key ?? '');
  const shown = useShownBarcode(isFixed || isWriting);
  // The page itself writes its barcode into the route.
  const barcode = isFixed || props.barcode === shown ? props.barcode : undefined;
  return <WebPage key={shown} {...props} barcode={barcode} />;
};
