import { alertService } from '@/core/overlays/alertService';
import { navigator } from '@/navigation/navigator';

/** The way to bind a kit. Without the camera its barcode can still be typed. */
export const openScanner = async () => {
  // The app's first screen has this way, and does without the rest.
  const { askForPermission } = await import('./permissions/permissionRequests');
  const outcome = await askForPermission('camera');
  if (outcome === 'granted') navigator.push('scan/home');
  // Whoever has gone to the system's settings comes back to where they were.
  else if (outcome !== 'left') alertService.whenClosed(() => navigator.push('sct/barcode'));
};
