/** The over-the-air update that runs. */
export interface RunningUpdate {
  id: string | null;
  channel: string | null;
  /** The newest update did not start, and an earlier one runs in its place. */
  isEmergencyLaunch: boolean;
}
