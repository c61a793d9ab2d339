import { useTranslation } from '@/i18n/useTranslation';
import type { Ref } from 'react';
import { ActionButton } from '../actions/ActionButton';
import { ActionError } from '../actions/ActionError';
import type { ServerAction } from '../actions/useServerAction';
import { Button } from '../buttons/Button';
import { DismissBottomModalButton } from './DismissBottomModalButton';
import { SimpleBottomModal } from './SimpleBottomModal';
import type { BottomModalHandle } from './types';

export type GenericConfirmModalProps = {
  ref?: Ref<BottomModalHandle>;
  name?: string;
  /** For what cannot be taken back. */
  isDestructive?: boolean;
  onCancel?: () => unknown;
  title?: string;
  content?: string;
  confirmLabel?: string;
  cancelLabel?: string;
} & (
  | {
      /** Runs when the user confirms. A failure shows in the sheet, which closes when the server has done it. */
      action: ServerAction;
      onConfirm?: undefined;
    }
  // For what no server has to agree to. The caller closes the sheet.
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
