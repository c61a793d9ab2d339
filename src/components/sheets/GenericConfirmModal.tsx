import { useTranslation } from '@/i18n/useTranslation';
import type { Ref } from 'react';
import { ActionButton } from '../actions/ActionButton';
import { ActionError } from '../actions/ActionError';
import type { ServerAction } from '../actions/useServerAction';
import { Button } from '../buttons/Button';
import { DismissBottomModalButton } from './DismissBottomModalButton';
import { SimpleBottomModal } from './SimpleBottomModal';
import type { BottomModalHandle } from './types';

type GenericConfirmModalProps = {
  ref?: Ref<BottomModalHandle>;
  name?: string;
  /** Shows the confirm button in red, for what cannot be undone. */
  isDestructive?: boolean;
  onCancel?: () => unknown;
  title?: string;
  content?: string;
  confirmLabel?: string;
  cancelLabel?: string;
} & (
  | {
      /**
       * Runs when the user confirms. The sheet closes once the action has succeeded, and shows the error if it fails.
       */
      action: ServerAction;
      onConfirm?: undefined;
    }
  // `onConfirm` is for changes that need no request to the server. The caller closes the sheet.
  | { onConfirm: () => unknown; action?: undefined }
);

export function GenericConfirmModal({
  ref,
  name = 'generic-confirm',
  isDestructive = false,
  action,
  onConfirm,
  onCancel,
  title,
  content,
  confirmLabel,
  cancelLabel,
}: GenericConfirmModalProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'genericConfirmModal' });
  const look = isDestructive
    ? ({ variant: 'outlined', color: 'error' } as const)
    : ({ variant: 'contained' } as const);
  return (
    <SimpleBottomModal
      ref={ref}
      name={name}
      title={title || t('title')}
      content={content}
      actions={
        <>
          {action ? (
            <>
              <ActionError action={action} marginBottom="m" />
              <ActionButton {...look} action={action} closesSheet>
                {confirmLabel || t('actions.confirm')}
              </ActionButton>
            </>
          ) : (
            <Button {...look} onPress={onConfirm}>
              {confirmLabel || t('actions.confirm')}
            </Button>
          )}
          <DismissBottomModalButton marginTop="s" onPress={onCancel}>
            {cancelLabel || t('actions.cancel')}
          </DismissBottomModalButton>
        </>
      }
    />
  );
}
