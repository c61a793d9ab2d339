import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** Keeps the splash screen visible until `hideSplashScreen` is called. */
export async function keepSplashScreen(): Promise<void> {
  await preventAutoHideAsync();
}

export async function hideSplashScreen(): Promise<void> {
  await hideAsync();
}
