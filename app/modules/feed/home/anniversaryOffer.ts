import { generalizeModal } from '@/components/promotions/generalizeModal';
import { getStaticImage } from '@/core/api/content';
import { modalLoading } from '@/core/overlays/modalLoading';
import { showFailure } from '@/core/overlays/showFailure';
import { isWritten } from '@/core/requests/isWritten';
import { resultCodes } from '@/core/resultCodes';
import { getCurrentSctPersonSelector } from '@/core/state/selectors';
import { stateStore } from '@/core/state/store';
import { sleep } from '@/core/utils';
import { navigator } from '@/navigation/navigator';
import { type ActivityCards, claimActivityCard, getActivityCards } from '../api';
import { reloadGeneCards } from '../reloadGeneCards';

const activityId = 'anniversary_10';

const openCard = () =>
  navigator.push('v2/report/gene-card/single-card-detail', { itemId: activityId });

const showResult = (matchedPersons: ActivityCards['matchedPersons'] = [], imgUrl?: string) => {
  const { id } = getCurrentSctPersonSelector(stateStore.getState());
  const isMine = matchedPersons.some((person) => person.id === id);
  const [first] = matchedPersons;
  if (isMine && matchedPersons.length === 1) {
    openCard();
    return;
  }
  const nameOwner = () =>
    first && `您账户下「${first.name}」检测人符合领取条件\n请前往该检测人亮点卡片页面查看`;
  generalizeModal.show({
    imgUrl,
    title: '所有卡片领取成功',
    content:
      matchedPersons.length > 1
        ? '您账户内有多个检测人符合领取条件\n请前往不同检测人亮点卡片页面查看'
        : nameOwner(),
    buttonText: isMine ? '立即查看' : '我知道了',
    clickEntryCb: isMine ? openCard : undefined,
  });
};

/** Says whether the cards are the user's now. */
const claim = async () => {
  try {
    await modalLoading.during(async () => {
      const isClaimed = await isWritten(await claimActivityCard(activityId), async () => {
        const { data } = await getActivityCards(activityId);
        return data?.showPopUp === false;
      });
      if (!isClaimed) throw { errorCode: resultCodes.SOURCE_ERROR };
      await reloadGeneCards();
    });
    return true;
  } catch (error) {
    // The cards may be there all the same.
    void reloadGeneCards();
    await sleep(100);
    showFailure(error, '领取失败，稍后重试');
    return false;
  }
};

/** The tenth anniversary's gene cards, for users who have not taken them yet. */
export const findAnniversaryOffer = async () => {
  const [images, cards] = await Promise.allSettled([
    getStaticImage('anniversary_10_card_modal'),
    getActivityCards(activityId),
  ]);
  if (cards.status === 'rejected' || cards.value.data?.showPopUp !== true) return undefined;
  const { matchedPersons } = cards.value.data;
  const pictures = images.status === 'fulfilled' ? (images.value.data?.list ?? []) : [];

  return {
    imgUrl: pictures[0]?.url,
    title: '十年探索·感恩陪伴',
    content: 'Kelpa 10 周年纪念卡片限时发放中\n领取后还可参与庆典抽奖活动',
    buttonText: '立即领取',
    clickEntryCb: async () => {
      if (await claim()) showResult(matchedPersons, pictures[1]?.url);
    },
  };
};
