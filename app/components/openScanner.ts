import { navigator } from '@/navigation/navigator';
import { askForPermission } from './permissions/permissionRequests';

/** The way to bind a kit. Without the camera its barcode can still be typed. */
export const openScanner = async () => {
  const outcome = await askForPermission('camera');
  // Who has gone to the system's settings comes back to where they were.
  if (outcome !== 'left') navigator.push(outcome === 'granted' ? 'scan/home' : 'sct/barcode');
};
