import {
  channel,
  checkForUpdateAsync,
  fetchUpdateAsync,
  isEmergencyLaunch,
  reloadAsync,
  updateId,
} from 'expo-updates';
import type { RunningUpdate } from './types';

export const runningUpdate: RunningUpdate = { id: updateId, channel, isEmergencyLaunch };

/** Whether the update service has a newer version of this build's code. */
export async function isUpdateAvailable(): Promise<boolean> {
  return (await checkForUpdateAsync()).isAvailable;
}

export async function downloadUpdate(): Promise<void> {
  await fetchUpdateAsync();
}

export async function restartApp(): Promise<void> {
  await reloadAsync();
}
