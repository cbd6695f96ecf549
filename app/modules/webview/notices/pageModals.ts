import type { CertificateData } from '@/components/share/SharedCertificate';
import { appEvents, eventType } from '@/core/appEvents';
import { appConstants } from '@/core/constants';
import { certificateModal } from './certificateModal';
import type { GeneCardData } from './GeneCard';
import { geneCardModal } from './geneCardModal';

type PageModal =
  | { eventName: 'showCertificateModal'; modalData?: CertificateData }
  | { eventName: 'showGeneCardModal'; modalData?: GeneCardData };

let queue: PageModal[] = [];

// They may tell of a person whom the next account doesn't know.
appEvents.on(eventType.CLEAR_STORE, () => {
  queue = [];
});

/** Shows the next certificate or gene card that a page has announced. */
export const showModalHandle = () => {
  const isKnown = ({ eventName }: PageModal) =>
    eventName === 'showCertificateModal' || eventName === 'showGeneCardModal';
  const at = queue.findIndex(isKnown);
  const next = queue[at];
  queue = at < 0 ? [] : queue.slice(at + 1);
  // One without content holds up the others until the page is visited again.
  if (!next?.modalData || Object.keys(next.modalData).length === 0) return;
  if (next.eventName === 'showCertificateModal') {
    certificateModal.show({
      dataSource: next.modalData,
      qrcodeType: appConstants.qrcodeType.CERTIFICATE,
      entryId: next.modalData.entryId,
      showNextModal: showModalHandle,
    });
  } else geneCardModal.show({ geneCardData: next.modalData, showNextModal: showModalHandle });
};

/** Takes the place of what an earlier page has left. */
export const showModal = ({ modalList }: { modalList?: PageModal[] }) => {
  queue = Array.isArray(modalList) ? modalList.filter(Boolean) : [];
  showModalHandle();
};
