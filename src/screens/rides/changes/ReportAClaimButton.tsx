import { Button, type ButtonProps } from '@/components/buttons/Button';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useRef } from 'react';

interface ReportAClaimButtonProps extends Omit<ButtonProps, 'onPress' | 'children'> {
  isOwner: boolean;
}

/** Explains how to declare damage, theft or loss, which only the ride's owner can do. */
export function ReportAClaimButton({ isOwner, ...props }: ReportAClaimButtonProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.commons.reportAClaim' });
  const { t: tCommons } = useTranslation();
  const modal = useRef<BottomModalHandle>(null);
  return (
    <>
      <Button {...props} onPress={() => modal.current?.present()}>
        {t('buttonLabel')}
      </Button>
      <BottomModal
        ref={modal}
        name="report-a-claim"
        scrollable={isOwner}
        snapPoints={isOwner ? ['75%'] : undefined}
      >
        <ModalTitle>{t('modal.title')}</ModalTitle>
        <Text textAlign={isOwner ? 'left' : 'center'}>
          {t(isOwner ? 'modal.ownerContent' : 'modal.riderContent')}
        </Text>
        <DismissBottomModalButton variant="contained" color="secondary" marginTop="l">
          {tCommons('understood')}
        </DismissBottomModalButton>
      </BottomModal>
    </>
  );
}
