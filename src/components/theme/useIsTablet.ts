import { operatingSystem } from '@/platform/system';
import { useIsDevice } from './useIsDevice';

/** Android tablets get the phone layouts. */
export function useIsTablet(): boolean {
  const isWideEnough = useIsDevice('tablet');
  return operatingSystem === 'ios' && isWideEnough;
}
