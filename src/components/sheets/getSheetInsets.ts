import type { OperatingSystem } from '@/platform/system/types';
import type { Theme } from '../theme/theme';

interface Surroundings {
  operatingSystem: OperatingSystem;
  safeAreaBottom: number;
  spacing: Theme['spacing'];
}

/** The room between a sheet's edges and its content. A home indicator is room enough below. */
export function getSheetInsets({ operatingSystem, safeAreaBottom, spacing }: Surroundings) {
  const hasHomeIndicator = operatingSystem === 'ios' && safeAreaBottom > 0;
  return {
    paddingHorizontal: spacing.m,
    paddingTop: spacing.m,
    paddingBottom: hasHomeIndicator ? safeAreaBottom : safeAreaBottom + spacing.sToM,
  };
}
