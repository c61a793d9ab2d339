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

interface RideQueriesFormContainerProps {
  actions: ReactNode;
  children: ReactNode;
}

/** Scrolls the fields of a criteria form. The buttons float over the end of the form. */
export function RideQueriesFormContainer({ actions, children }: RideQueriesFormContainerProps) {
  const { bottom } = useSafeAreaInsets();
  const { spacing } = useTheme();
  return (
    <ScrollViewWithInputs
      footer={actions}
      bottomInset={bottom}
      contentContainerStyle={{ padding: spacing.m }}
    >
      {children}
    </ScrollViewWithInputs>
  );
}
