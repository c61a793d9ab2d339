import { createContext } from 'react';

/** Whether a screen that itself lies over another one is around. */
export const NavigationModalScreenContainerContext = createContext({ isNavigationModal: false });
