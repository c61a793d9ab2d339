import type { BottomModalHandle } from '@/components/sheets/types';
import type { Ref } from 'react';

/** Who lays out the prompts hears when one is open. */
export interface PromptProps {
  onPresent: () => void;
  onDismiss: () => void;
}

export interface PromptModalProps extends PromptProps {
  ref: Ref<BottomModalHandle>;
}
