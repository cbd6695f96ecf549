import { screenLayer } from '@/core/overlays/screenLayer';
import { ActionSheet, type ActionSheetOptions } from './ActionSheet';

/**
 * Shows a sheet of texts to choose one from. Calls back once the sheet has gone, so that another
 * window can open at once.
 */
export const showActionSheet = (options: ActionSheetOptions, onSelect: (index: number) => void) => {
  const layer = screenLayer.mount(
    <ActionSheet
      {...options}
      onClosed={(index) => {
        layer.destroy();
        if (index !== undefined) onSelect(index);
      }}
    />,
  );
};
