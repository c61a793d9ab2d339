/** What a phone offers for notifications that the server sends. */
export interface PushService {
  /** Simulators get none. */
  isPhysicalDevice(): boolean;
  /** "Android", "iOS" */
  getSystemName(): string;
  getDeviceName(): string;
  /** Asks the user only when they have not answered before. */
  requestPermission(): Promise<boolean>;
  getToken(projectId: string): Promise<string>;
  /** Says how notifications sound and look where the system wants to know. */
  createChannel(): Promise<void>;
  /** Shows notifications also while the app is in front. */
  showInForeground(): void;
}
