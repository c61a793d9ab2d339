import type { User } from '@/api/records/user';
import type { AuthSecrets } from '@/api/secrets';

export interface AuthenticationSlice {
  /** The signed-in user's record from the server's last answer. */
  profile: User | null;
  secrets: AuthSecrets | null;
  /** Whether to show the welcome slides, once after the registration. */
  showWelcomeScreen: boolean;
  /** What was typed in an unfinished registration, without passwords: Android may end the app at any step. */
  registration: object | null;
  setProfile(profile: User | null): void;
  setSecrets(secrets: AuthSecrets | null): void;
  setShowWelcomeScreen(showWelcomeScreen: boolean): void;
  setRegistration(registration: object | null): void;
  resetAuthenticationSlice(): void;
}

const AUTHENTICATION_SLICE_INITIAL_DATA = {
  profile: null,
  secrets: null,
  showWelcomeScreen: false,
  registration: null,
};

export function createAuthenticationSlice(
  set: (fields: Partial<AuthenticationSlice>) => void,
): AuthenticationSlice {
  return {
    ...AUTHENTICATION_SLICE_INITIAL_DATA,
    setProfile: (profile) => set({ profile }),
    setSecrets: (secrets) => set({ secrets }),
    setShowWelcomeScreen: (showWelcomeScreen) => set({ showWelcomeScreen }),
    setRegistration: (registration) => set({ registration }),
    resetAuthenticationSlice: () => set(AUTHENTICATION_SLICE_INITIAL_DATA),
  };
}
