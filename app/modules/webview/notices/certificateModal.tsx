import type { CertificateData } from '@/components/share/SharedCertificate';
import { rootLayer } from '@/core/overlays/rootLayer';
import { Certificate } from './Certificate';

interface Options {
  dataSource: CertificateData;
  /** A value of `appConstants.qrcodeType`. */
  qrcodeType: number;
  entryId?: string;
  showNextModal: () => void;
}

let panel: ReturnType<typeof rootLayer.mount> | undefined;

/** The one certificate over all screens. Only its close button ends it. */
export const certificateModal = {
  show({ dataSource, qrcodeType, showNextModal }: Options) {
    panel?.destroy();
    const layer = rootLayer.mount(
      <Certificate
        data={dataSource}
        qrcodeType={qrcodeType}
        closeModal={() => {
          layer.destroy();
          setTimeout(showNextModal, 500);
        }}
      />,
    );
    panel = layer;
  },
};
