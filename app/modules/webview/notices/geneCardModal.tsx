import { rootLayer } from '@/core/overlays/rootLayer';
import { GeneCard, type GeneCardData } from './GeneCard';

interface Options {
  geneCardData: GeneCardData;
  showNextModal: () => void;
}

let panel: ReturnType<typeof rootLayer.mount> | undefined;

/** The one notice of a new gene card over all screens. */
export const geneCardModal = {
  show({ geneCardData, showNextModal }: Options) {
    panel?.destroy();
    const layer = rootLayer.mount(
      <GeneCard
        data={geneCardData}
        closeModal={() => layer.destroy()}
        showNextModal={showNextModal}
      />,
    );
    panel = layer;
  },
};
