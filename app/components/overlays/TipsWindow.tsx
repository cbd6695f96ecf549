import type { Overlay } from '@/core/overlays/overlays';
import { GuideTipsPage } from './GuideTipsPage';
import { OverlayBoundary } from './OverlayBoundary';
import { useLingering, useOverlays } from './useOverlays';

/** The illustrated notice over one screen or, without a key, over all of them. */
export const TipsWindow = ({ screen }: { screen?: string }) => {
  const shown = useOverlays().find(
    (overlay) => overlay.kind === 'guideTips' && overlay.content.screen === screen,
  ) as Overlay<'guideTips'> | undefined;
  const tips = useLingering(shown);
  return (
    tips && (
      <OverlayBoundary key={tips.id}>
        <GuideTipsPage {...tips.content} visible={!!shown} />
      </OverlayBoundary>
    )
  );
};
