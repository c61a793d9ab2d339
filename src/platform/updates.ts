import {
  channel,
  checkForUpdateAsync,
  fetchUpdateAsync,
  isEmergencyLaunch,
  latestContext,
  reloadAsync,
  updateId,
} from 'expo-updates';

/** The over-the-air update that runs. */
export interface RunningUpdate {
  id: string | null;
  channel: string | null;
  /** The newest update did not start, and an earlier one runs in its place. */
  isEmergencyLaunch: boolean;
}

export const runningUpdate: RunningUpdate = { id: updateId, channel, isEmergencyLaunch };

/**
 * Whether the update service has a newer version of this build's code. The system has asked before it started the app,
 * and starts what has arrived since then next time.
 */
export async function isUpdateAvailable(): Promise<boolean> {
  const { isStartupProcedureRunning, lastCheckForUpdateTime, latestManifest, isDownloading } = latestContext;
  const isNewestRunning = !latestManifest || latestManifest.id?.toLowerCase() === updateId;
  if (isNewestRunning && (isStartupProcedureRunning || lastCheckForUpdateTime)) return false;

  // One that is there and does not run may have failed before: the service itself knows not to offer it again.
  return isDownloading || (await checkForUpdateAsync()).isAvailable;
}

export async function downloadUpdate(): Promise<void> {
  await fetchUpdateAsync();
}

export async function restartApp(): Promise<void> {
  await reloadAsync();
}
