import { lazyComponent as screen } from '@/components/lazyComponent';
import { personScreen } from '@/navigation/personScreens';
import type { ScreenTable } from '@/navigation/routes';

export const courierScreens = {
  'sf-order/form': screen(() => import('./SfOrderForm'), 'SfOrderForm'),
  'sf-order/buy': screen(() => import('./SfOrder'), 'SfOrder'),
  'sf-order/status': screen(() => import('./SfOrderStatus'), 'SfOrderStatus'),
  'sf-order/delivery-info': personScreen(() => import('./DeliveryInfo'), 'DeliveryInfo'),
} satisfies ScreenTable;
