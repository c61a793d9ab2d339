import { editUserSurely } from '@/api/editUserSurely';
import type { User } from '@/api/records/user';
import { ActionButton } from '@/components/actions/ActionButton';
import { ActionError } from '@/components/actions/ActionError';
import { useServerAction } from '@/components/actions/useServerAction';
import type { ButtonProps } from '@/components/buttons/Button';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { AnchorToTOS } from '@/screens/authentication/AnchorToTOS';
import { useCurrentUser, useShouldAcceptTermsOfService } from '@/session/useCurrentUser';
import { useEffect, useRef } from 'react';
import { useHasTransitionEnded } from '../../transitionEnd';
import type { PromptModalProps, PromptProps } from './types';

/** Asks for the acceptance of new terms of service. */
export function TermsOfService(props: PromptProps) {
  const modal = useRef<BottomModalHandle>(null);
  const shouldOpen = useShouldAcceptTermsOfService();
  const hasTransitionEnded = useHasTransitionEnded();

  useEffect(() => {
    if (hasTransitionEnded && shouldOpen) modal.current?.present();
  }, [hasTransitionEnded, shouldOpen]);

  return <TermsOfServiceModal ref={modal} {...props} />;
}

function TermsOfServiceModal(props: PromptModalProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'newTermsOfService' });

  return (
    <BottomModal name="terms-of-service" blocked {...props}>
      <ModalTitle>{t('title')}</ModalTitle>
      <Text textAlign="center">{t('content')}</Text>
      <Text textAlign="center" marginTop="m">
        <AnchorToTOS>{t('termsOfServiceButtonLabel')}</AnchorToTOS>
      </Text>
      <AcceptTermsOfServiceButton>{t('confirmLabel')}</AcceptTermsOfServiceButton>
    </BottomModal>
  );
}

function AcceptTermsOfServiceButton(props: Pick<ButtonProps, 'children'>) {
  const { t } = useTranslation();
  const { currentUser, setCurrentUserLocally } = useCurrentUser();
  const accept = useServerAction({
    action: () => editUserTOSMutation({ t, currentUser }),
    onDone: ({ result: { data } }) => setCurrentUserLocally(data),
  });

  return (
    <>
      <ActionError action={accept} marginTop="m" />
      <ActionButton action={accept} closesSheet variant="contained" marginTop="l" {...props} />
    </>
  );
}

/** Accepts the terms of service that are in force. */
async function editUserTOSMutation({
  t,
  currentUser,
}: { currentUser: User | null } & WithTranslation): Promise<{ data: User }> {
  log('editUserTOSMutation', "Editing user's TOS version");
  const version = currentUser?.current_cgu_version ?? undefined;
  const answer = await editUserSurely({
    changes: { accept_cgu: true, accepted_cgu_version: version },
    t,
  });
  log('editUserTOSMutation', "User's TOS edited");
  return answer;
}
