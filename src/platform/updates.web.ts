import type { RunningUpdate } from './updates';

export const runningUpdate: RunningUpdate = { id: null, channel: null, isEmergencyLaunch: false };

/** A page always loads the latest version from its server. */
export async function isUpdateAvailable(): Promise<boolean> {
  return false;
}

export async function downloadUpdate(): Promise<void> {}

export async function restartApp(): Promise<void> {
  window.location.reload();
}
