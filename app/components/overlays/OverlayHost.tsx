import type { Overlay } from '@/core/overlays/overlays';
import { AlertWindow } from './AlertWindow';
import { OverlayBoundary } from './OverlayBoundary';
import { OverlayLayer } from './OverlayLayer';
import { TipsWindow } from './TipsWindow';
import { useLingering, useOverlays } from './useOverlays';

/** Draws everything that the overlay services ask for. Stands once, as the last child of the root. */
export const OverlayHost = () => {
  const overlays = useOverlays();
  const shownAlert = overlays.findLast((overlay) => overlay.kind === 'alert');
  const alert = useLingering<Overlay<'alert'>>(shownAlert);
  return (
    <>
      <OverlayLayer />
      <TipsWindow />
      {alert && (
        <OverlayBoundary key={`alert${alert.id}`}>
          <AlertWindow {...alert.content} visible={!!shownAlert} />
        </OverlayBoundary>
      )}
    </>
  );
};
