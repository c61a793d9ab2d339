import { ScrollViewWithInputs } from '@/components/page/ScrollViewWithInputs';
import { Box } from '@/components/primitives/Box';
import { useTheme } from '@/components/theme/useTheme';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MAX_STEP_WIDTH } from './StepFooter';

export interface WizardScrollViewProps {
  children: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** False where the bottom tabs are below the step: the tabs already leave out the safe area. */
  fullScreen?: boolean;
}

/** The scrolling layout of a step. */
export function WizardScrollView({
  children,
  contentContainerStyle,
  fullScreen = true,
}: WizardScrollViewProps) {
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = fullScreen && bottom > 0 ? bottom + spacing.xs : spacing.m;

  return (
    <ScrollViewWithInputs
      contentContainerStyle={[
        {
          flexGrow: 1,
          alignItems: 'center',
          paddingTop: spacing.m,
          paddingHorizontal: spacing.m,
          paddingBottom,
        },
        contentContainerStyle,
      ]}
    >
      <Box flexGrow={1} width="100%" maxWidth={MAX_STEP_WIDTH}>
        {children}
      </Box>
    </ScrollViewWithInputs>
  );
}
