import { CONTENT_WIDTH } from '@/components/page/contentWidth';
import { EdgeFade } from '@/components/page/EdgeFade';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { ScrollViewWithInputs } from '@/components/page/ScrollViewWithInputs';
import { Box } from '@/components/primitives/Box';
import { NavigationModalScreenContainerContext } from '@/components/sheets/sheetContexts';
import { SheetHost } from '@/components/sheets/SheetHost';
import { useTheme } from '@/components/theme/useTheme';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const IN_MODAL = { isNavigationModal: true };

/** The layout of a modal screen with criteria. Its own host shows sheets above the modal. */
export function QueriesModalFrame({ title, children }: { title: string; children: ReactNode }) {
  return (
    <NavigationModalScreenContainerContext value={IN_MODAL}>
      <SheetHost>
        <Box flex={1} backgroundColor="background">
          <ScreenHeader inModal showGoBackTouchable label={title} />
          {children}
        </Box>
      </SheetHost>
    </NavigationModalScreenContainerContext>
  );
}

/** Scrolls the fields of a criteria form. */
export function RideQueriesFormContainer({ children }: { children: ReactNode }) {
  const { spacing } = useTheme();
  return (
    <ScrollViewWithInputs style={{ flex: 1 }} contentContainerStyle={{ padding: spacing.m }}>
      {children}
    </ScrollViewWithInputs>
  );
}

/** Holds the buttons below the fields of a criteria form. The fields fade out at its edge. */
export function RideQueriesFormsActionsContainer({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const { spacing } = useTheme();
  return (
    <Box backgroundColor="background" paddingTop="s" style={{ paddingBottom: bottom || spacing.m }}>
      <EdgeFade toward="bottom" height={spacing.m} position="absolute" left={0} right={0} top={-spacing.m} />
      <Box paddingHorizontal="m" style={CONTENT_WIDTH}>
        {children}
      </Box>
    </Box>
  );
}
