import { useStore } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { useShallow } from 'zustand/react/shallow';
import { createStore } from 'zustand/vanilla';
import { log } from './log';
import { createAuthenticationSlice, type AuthenticationSlice } from './store/authenticationSlice';
import { createLocationsSlice, type LocationsSlice } from './store/locationsSlice';
import { createPublishingSlice, type PublishingSlice } from './store/publishingSlice';
import { createRidesSlice, type RidesSlice } from './store/ridesSlice';
import { stateStorage } from './store/stateStorage';

type ApplicationState = AuthenticationSlice & PublishingSlice & RidesSlice & LocationsSlice;

/** The client state that persists across restarts. Reading it from the device is synchronous. */
export const applicationStore = createStore<ApplicationState>()(
  persist(
    (set) => ({
      ...createAuthenticationSlice(set),
      ...createPublishingSlice(set),
      ...createRidesSlice(set),
      ...createLocationsSlice(set),
    }),
    {
      name: 'application-state',
      storage: createJSONStorage(() => stateStorage),
      partialize: ({
        profile,
        secrets,
        showWelcomeScreen,
        registration,
        drafts,
        seenRides,
        recentLocations,
      }) => ({
        profile,
        secrets,
        showWelcomeScreen,
        registration,
        drafts,
        seenRides,
        recentLocations,
      }),
      onRehydrateStorage: () => {
        log('applicationStore', 'Hydration starts.');
        return (_, error) => {
          if (error) log('applicationStore', 'An error occurred during hydration.', error);
          else log('applicationStore', 'Hydration finished!');
        };
      },
    },
  ),
);

/**
 * Notes who is signed in. The returned function tells whether this user has signed out since, even if another one has
 * signed in. Other session secrets are no sign of that: signing in replaces the secrets of a sign-in that stopped
 * half-way.
 */
export function noteUser(): () => boolean {
  const userId = applicationStore.getState().profile?.id;
  return () => userId !== undefined && applicationStore.getState().profile?.id !== userId;
}

/** Reads a part of the state. The component renders again only when that part changes. */
export function useApplicationStore<Picked>(pick: (state: ApplicationState) => Picked): Picked {
  return useStore(applicationStore, useShallow(pick));
}
