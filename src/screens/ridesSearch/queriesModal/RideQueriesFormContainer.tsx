import { ScrollViewWithInputs } from '@/components/page/ScrollViewWithInputs';
import { Box } from '@/components/primitives/Box';
import { useTheme } from '@/components/theme/useTheme';
import type { ReactNode } from 'react';
import { useActionsBarBottom } from './useActionsBarBottom';

export const RIDE_QUERIES_FORM_ACTIONS_STICKY_BUTTONS_HEIGHT = 40;

/** Scrolls the fields of a criteria form clear of its actions. */
export function RideQueriesFormContainer({ children }: { children: ReactNode }) {
  const { spacing } = useTheme();
  const paddingBottom = useActionsBarBottom() + RIDE_QUERIES_FORM_ACTIONS_STICKY_BUTTONS_HEIGHT + spacing.l;
  return (
    <ScrollViewWithInputs contentContainerStyle={{ flexGrow: 1, padding: spacing.m, paddingBottom }}>
      <Box flexGrow={1}>{children}</Box>
    </ScrollViewWithInputs>
  );
}
