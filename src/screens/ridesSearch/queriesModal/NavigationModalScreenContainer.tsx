import { NavigationModalScreenContainerContext } from '@/components/sheets/NavigationModalScreenContainerContext';
import { SheetHost } from '@/components/sheets/SheetHost';
import type { ReactNode } from 'react';

const IN_MODAL = { isNavigationModal: true };

/** Lets a screen that lies over another one show sheets of its own. */
export function NavigationModalScreenContainer({ children }: { children: ReactNode }) {
  return (
    <NavigationModalScreenContainerContext value={IN_MODAL}>
      <SheetHost>{children}</SheetHost>
    </NavigationModalScreenContainerContext>
  );
}
