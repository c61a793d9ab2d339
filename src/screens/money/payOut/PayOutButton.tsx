import { Button } from '@/components/buttons/Button';
import { Loading } from '@/components/buttons/Loading';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useToast } from '@/components/toast/useToast';
import { useLiveText } from '@/components/useAnnouncement';
import { useTranslation } from '@/i18n/useTranslation';
import { waitingTime } from '@/platform/waiting-time';
import { useCurrentUser } from '@/session/useCurrentUser';
import ErrorIcon from '@assets/icons/error.svg';
import SuccessIcon from '@assets/icons/success.svg';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { canDoPayOut } from '../wallet';
import { PayOutStatus, usePayOut } from './usePayOut';

/** Opens the sheet that pays the wallet out. The sheet stays mounted once the balance is 0 and the button has gone. */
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

/** How long the sheet waits for the outcome before it closes, in milliseconds. */
const PAY_OUT_TIMEOUT = 120_000;

const ICON_SIZE = 30;

/**
 * A sheet that starts a pay-out when it opens. The user cannot close the sheet until the outcome is known or
 * `PAY_OUT_TIMEOUT` has passed, except without a network.
 */
function PayOutBottomModal({ ref }: { ref: Ref<Pick<BottomModalHandle, 'present'>> }) {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const { status, isAnswerLost, payOut, hasLeft } = usePayOut();
  const sheet = useRef<BottomModalHandle>(null);
  const [isOpen, setIsOpen] = useState(false);
  const isUndecided = status === PayOutStatus.Idle || status === PayOutStatus.Loading;
  const isWaiting = isOpen && isUndecided;

  const giveUp = useEffectEvent(async () => {
    if (await hasLeft()) return;
    sheet.current?.dismiss();
    showToast({ type: 'error', title: t('anErrorOccurred') });
  });
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => void giveUp(), waitingTime(PAY_OUT_TIMEOUT));
    return () => clearTimeout(timer);
  }, [isWaiting]);

  const present = () => {
    if (isOpen) return;
    setIsOpen(true);
    payOut();
    sheet.current?.present();
  };
  useImperativeHandle(ref, () => ({ present }));

  return (
    <BottomModal
      ref={sheet}
      name="pay-out"
      blocked={isUndecided && !isAnswerLost}
      onDismiss={() => setIsOpen(false)}
    >
      <PayOutContent status={status} close={() => sheet.current?.dismiss()} />
    </BottomModal>
  );
}

function PayOutContent({ status, close }: { status: PayOutStatus; close: () => void }) {
  const { t } = useTranslation('transactions', { keyPrefix: 'payOutModal' });
  const outcome = status === PayOutStatus.Success || status === PayOutStatus.Error ? status : undefined;
  const isSuccess = outcome === PayOutStatus.Success;
  const title = t(`${outcome ?? 'loading'}.title`);
  useLiveText(title);
  return (
    <>
      {outcome ? (
        <SvgIcon
          icon={isSuccess ? SuccessIcon : ErrorIcon}
          width={ICON_SIZE}
          height={ICON_SIZE}
          color={isSuccess ? 'success' : 'error'}
          alignSelf="center"
          marginBottom="sToM"
        />
      ) : (
        <Box height={ICON_SIZE} justifyContent="center" marginBottom="m">
          <Loading />
        </Box>
      )}
      <ModalTitle aria-live="polite">{title}</ModalTitle>
      <Text textAlign="center">{t(`${outcome ?? 'loading'}.text`)}</Text>
      {outcome && (
        <Button variant="contained" marginTop="m" onPress={close}>
          {t('close', { ns: 'commons' })}
        </Button>
      )}
    </>
  );
}
