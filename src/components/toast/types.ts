export const TOAST_TYPES = ['success', 'info', 'error'] as const;

export type ToastType = (typeof TOAST_TYPES)[number];

export interface ToastOptions {
  type: ToastType;
  title: string;
  subTitle?: string;
  /** Runs when the toast is pressed, before it hides. */
  onPress?: () => void;
  /** How long the toast stays, in milliseconds; 4000 by default. */
  visibilityTime?: number;
}

export interface CurrentToast extends ToastOptions {
  visibilityTime: number;
  id: string;
}

export interface ToastOperations {
  showToast: (options: ToastOptions) => void;
  dismissToast: () => void;
}
