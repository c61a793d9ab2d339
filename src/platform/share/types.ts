export interface SharedContent {
  message: string;
  /** A link that belongs to the message. */
  url?: string;
  /** The colour of the sheet's buttons, where the system lets the app choose. */
  tintColor?: string;
}

/**
 * "unavailable": this device has no such sheet; whoever asks copies the link instead, and says so. Android cannot tell
 * whether the user has chosen anything, and always answers "shared".
 */
export type ShareResult = 'shared' | 'dismissed' | 'unavailable';

/** Opens the system's share sheet and waits until it is closed. */
export type ShareContent = (content: SharedContent) => Promise<ShareResult>;
