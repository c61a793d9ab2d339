import { useTranslation } from '@/i18n/useTranslation';
import type { Ref } from 'react';
import { Button } from '../buttons/Button';
import { DismissBottomModalButton } from './DismissBottomModalButton';
import { SimpleBottomModal } from './SimpleBottomModal';
import type { BottomModalHandle } from './types';

export interface GenericConfirmModalProps {
  ref?: Ref<BottomModalHandle>;
  /** The caller closes the sheet when its action is done. */
  onConfirm: () => unknown;
  onCancel?: () => unknown;
  title?: string;
  content?: string;
  confirmLabel?: string;
  cancelLabel?: string;
}

export function GenericConfirmModal({
  ref,
  onConfirm,
  onCancel,
  title,
  content,
  confirmLabel,
  cancelLabel,
}: GenericConfirmModalProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'genericConfirmModal' });
  return (
    <SimpleBottomModal
      ref={ref}
      name="generic-confirm"
      title={title || t('title')}
      content={content}
      actions={
        <>
          <Button variant="contained" onPress={onConfirm}>
            {confirmLabel || t('actions.confirm')}
          </Button>
          <DismissBottomModalButton marginTop="s" onPress={onCancel}>
            {cancelLabel || t('actions.cancel')}
          </DismissBottomModalButton>
        </>
      }
    />
  );
}
