import { EmptyContent } from '@/components/errors/EmptyContent';
import { fetchSctDetail } from '@/core/api/personActions';
import { resultCodes } from '@/core/resultCodes';
import { getPersonInfoSelector } from '@/core/state/selectors';
import { stateStore } from '@/core/state/store';
import type { DetectionPerson } from '@/core/types';
import { BaseScreen } from './BaseScreen';
import type { PersonParams } from './personScreens';

interface Params extends PersonParams {
  admits: (person: Partial<DetectionPerson>) => boolean;
  onArrive: () => void;
}

/** Stands for a person's screen until the person is known, and for good where it may not open. */
export class PersonArrival extends BaseScreen<Params> {
  fetchData = async () => {
    const { personId, barcode, admits, onArrive } = this.props;
    const stored = getPersonInfoSelector({ personId, barcode });
    if (stored.id && !admits(stored)) return {};
    const reply = await stateStore.dispatch(fetchSctDetail({ personId, barcode }));
    if (!reply) return { errorCode: resultCodes.SOURCE_ERROR };
    if (admits(reply.data)) onArrive();
    return {};
  };

  renderContent = () => (
    <EmptyContent
      drawing="PlaceInFamily"
      message="这位检测人不属于你的账号"
      detail="你可以查看结果，但不能修改或分享。"
    />
  );
}
