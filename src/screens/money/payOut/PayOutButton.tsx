import { Button } from '@/components/buttons/Button';
import type { BoxProps } from '@/components/primitives/Box';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useRef } from 'react';
import { canDoPayOut } from '../wallet';
import { PayOutBottomModal } from './PayOutBottomModal';

/** The way from the wallet to the bank. Its sheet outlives the balance that it takes away. */
export function PayOutButton({ marginTop }: Pick<BoxProps, 'marginTop'>) {
  const { t } = useTranslation('transactions', { keyPrefix: 'balance' });
  const { currentUser } = useCurrentUser();
  const modal = useRef<BottomModalHandle>(null);
  return (
    <>
      {currentUser && currentUser.balance > 0 && (
        <Button
          variant="contained"
          disabled={!canDoPayOut(currentUser)}
          marginTop={marginTop}
          onPress={() => modal.current?.present()}
        >
          {t('triggerPayout')}
        </Button>
      )}
      <PayOutBottomModal ref={modal} />
    </>
  );
}
