/** The device as the server is told about it, read once at start. */
export interface Device {
  /** "fr-FR" */
  locale: string;
  /** The web engine's own description. */
  userAgent: string;
  /** UTC minus local time, in minutes. */
  timeZoneOffset: number;
  window: { width: number; height: number };
}
