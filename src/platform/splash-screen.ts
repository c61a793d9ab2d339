import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** Keeps the system's first picture up until it is hidden by hand. */
export async function keepSplashScreen(): Promise<void> {
  await preventAutoHideAsync();
}

export async function hideSplashScreen(): Promise<void> {
  await hideAsync();
}
