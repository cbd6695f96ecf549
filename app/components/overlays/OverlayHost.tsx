import type { Overlay } from '@/core/overlays/overlays';
import { AlertWindow } from './AlertWindow';
import { GuideTipsPage } from './GuideTipsPage';
import { OverlayBoundary } from './OverlayBoundary';
import { OverlayLayer } from './OverlayLayer';
import { useLingering, useOverlays } from './useOverlays';

/** Draws everything that the overlay services ask for. Stands once, as the last child of the root. */
export const OverlayHost = () => {
  const overlays = useOverlays();
  const shownAlert = overlays.find((overlay) => overlay.kind === 'alert');
  const shownTips = overlays.find((overlay) => overlay.kind === 'guideTips');
  const alert = useLingering<Overlay<'alert'>>(shownAlert);
  const tips = useLingering<Overlay<'guideTips'>>(shownTips);
  return (
    <>
      <OverlayLayer />
      {tips && (
        <OverlayBoundary key={`tips${tips.id}`}>
          <GuideTipsPage {...tips.content} visible={!!shownTips} />
        </OverlayBoundary>
      )}
      {alert && (
        <OverlayBoundary key={`alert${alert.id}`}>
          <AlertWindow {...alert.content} visible={!!shownAlert} />
        </OverlayBoundary>
      )}
    </>
  );
};
