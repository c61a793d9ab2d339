import type { RunningUpdate } from './updates';

export const runningUpdate: RunningUpdate = { id: null, channel: null, isEmergencyLaunch: false };

/** A page is always the latest version that its server has. */
export async function isUpdateAvailable(): Promise<boolean> {
  return false;
}

export async function downloadUpdate(): Promise<void> {}

export async function restartApp(): Promise<void> {
  window.location.reload();
}
