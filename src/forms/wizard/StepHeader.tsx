import { ScreenHeader, type ScreenHeaderProps } from '@/components/page/ScreenHeader';
import { useTheme } from '@/components/theme/useTheme';
import { MAX_STEP_WIDTH } from './StepFooter';

/** The header above a step, as wide as its content. */
export function StepHeader(props: ScreenHeaderProps) {
  const { spacing } = useTheme();
  return <ScreenHeader contentWidth={MAX_STEP_WIDTH + 2 * spacing.m} {...props} />;
}
