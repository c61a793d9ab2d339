import { FontFamily } from '@/components/theme/fonts';
import { loadFonts } from '@/platform/fonts';
import BoldFont from '@assets/fonts/Euclid-Circular-A-Bold.ttf';
import MediumFont from '@assets/fonts/Euclid-Circular-A-Medium.ttf';
import RegularFont from '@assets/fonts/Euclid-Circular-A-Regular.ttf';
import SemiBoldFont from '@assets/fonts/Euclid-Circular-A-SemiBold.ttf';
import { useQuery } from '@tanstack/react-query';
import type { CheckOptions } from './checkOptions';

export const USE_APP_FONTS_QUERY_KEY = 'USE_APP_FONTS';

const FONT_FILES = {
  [FontFamily.Regular]: RegularFont,
  [FontFamily.Medium]: MediumFont,
  [FontFamily.SemiBold]: SemiBoldFont,
  [FontFamily.Bold]: BoldFont,
};

export async function queryAppFonts(): Promise<true> {
  await loadFonts(FONT_FILES);
  return true;
}

export function useAppFonts(options: CheckOptions) {
  return useQuery({ queryKey: [USE_APP_FONTS_QUERY_KEY], queryFn: queryAppFonts, ...options });
}
