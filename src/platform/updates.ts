import {
  channel,
  checkForUpdateAsync,
  fetchUpdateAsync,
  isEmergencyLaunch,
  latestContext,
  reloadAsync,
  updateId,
} from 'expo-updates';

/** The running over-the-air update; `id` is null when the build's own code runs. */
export interface RunningUpdate {
  id: string | null;
  channel: string | null;
  /** Whether the newest update has failed to start, so that an earlier one is running instead. */
  isEmergencyLaunch: boolean;
}

export const runningUpdate: RunningUpdate = { id: updateId, channel, isEmergencyLaunch };

/**
 * Whether there is a newer over-the-air update. The updates package checks for one before it starts the app. Another
 * request is needed only if that check did not run, or if the update that it found is not running.
 */
export async function isUpdateAvailable(): Promise<boolean> {
  const { isStartupProcedureRunning, lastCheckForUpdateTime, latestManifest, isDownloading } = latestContext;
  const isNewestRunning = !latestManifest || latestManifest.id?.toLowerCase() === updateId;
  if (isNewestRunning && (isStartupProcedureRunning || lastCheckForUpdateTime)) return false;

  // A downloaded update that is not running may have failed to start: `checkForUpdateAsync` does not offer it again.
  return isDownloading || (await checkForUpdateAsync()).isAvailable;
}

export async function downloadUpdate(): Promise<void> {
  await fetchUpdateAsync();
}

export async function restartApp(): Promise<void> {
  await reloadAsync();
}
