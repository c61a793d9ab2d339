import type { SaleChannel } from '@/api/enumerations/payments';
import { useIsTablet } from '@/components/theme/useIsTablet';
import { operatingSystem } from '@/platform/system';

/** The kind of device, for whoever grants payment in instalments. */
export function useSaleChannel(): SaleChannel {
  const isTablet = useIsTablet();
  if (operatingSystem === 'ios') return isTablet ? 'Ipad' : 'IPhone';
  return isTablet ? 'AndroidTablet' : 'AndroidSmartPhone';
}
