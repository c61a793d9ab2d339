import type { BottomModalHandle } from '@/components/sheets/types';
import type { Ref } from 'react';

/** `Prompts` mounts no other prompt between `onPresent` and `onDismiss`. */
export interface PromptProps {
  onPresent: () => void;
  onDismiss: () => void;
}

export interface PromptModalProps extends PromptProps {
  ref: Ref<BottomModalHandle>;
}
