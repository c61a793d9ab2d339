/** What the running build knows of itself. */
export interface Configuration {
  version: string | undefined;
  runtimeVersion: string | undefined;
  /** Settings of the installed build. */
  settings: Record<string, unknown>;
  /** Settings carried by the over-the-air update that runs, if one does. */
  updateSettings: Record<string, unknown>;
}
