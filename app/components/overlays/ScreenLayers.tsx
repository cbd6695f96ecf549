import { useEffect } from 'react';
import { closeLayersOf } from '@/core/overlays/overlays';
import { LayerView } from './LayerView';
import { useOverlays } from './useOverlays';

/** The panels and sheets that one screen has opened. */
export const ScreenLayers = ({ screen }: { screen: string }) => {
  const overlays = useOverlays();
  useEffect(() => () => closeLayersOf(screen), [screen]);
  return overlays.map(
    (overlay) =>
      overlay.kind === 'layer' &&
      overlay.content.screen === screen && (
        <LayerView key={overlay.id}>{overlay.content.element}</LayerView>
      ),
  );
};
