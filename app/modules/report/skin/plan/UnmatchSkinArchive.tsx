import { textParam } from '@/core/routeParams';
import { navigator } from '@/navigation/navigator';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { NoPlanPage } from '../../plans/NoPlanPage';

const notMatchRetest = () => navigator.replace('v2/report/skin/plan/guide');

/** Says why the answers lead to no skin care plan. */
export const UnmatchSkinArchive = ({ description }: { description?: unknown }) => (
  <NoPlanPage
    title="温馨提示"
    text={textParam(description)}
    onRetest={notMatchRetest}
    onConfirm={useCloseScreen()}
  />
);
