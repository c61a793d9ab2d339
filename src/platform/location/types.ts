/** Degrees; the time stamp is in milliseconds since the epoch. */
export interface DevicePosition {
  coords: { latitude: number; longitude: number };
  timestamp: number;
}

export interface LocationPermission {
  granted: boolean;
  /** False once the user has refused for good: only the system's settings can change that. */
  canAskAgain: boolean;
}

export interface SettingsAlert {
  title: string;
  message: string;
  button: string;
}

export interface DeviceLocation {
  /** Does not ask the user. */
  getPermission(): Promise<LocationPermission>;
  requestPermission(): Promise<LocationPermission>;
  /** Takes as long as the device needs; it may first offer to turn location services on. */
  getCurrentPosition(): Promise<DevicePosition>;
  /** Tells where the device is whenever it has moved, once the user has agreed. Returns what ends it. */
  watchPosition(onMove: (position: DevicePosition) => void): () => void;
  /** Tells the user in a system alert whose button leads to the app's page in the settings. */
  alertAboutSettings(alert: SettingsAlert): void;
}
