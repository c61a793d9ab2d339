import { ActionButton } from '@/components/actions/ActionButton';
import { ActionError } from '@/components/actions/ActionError';
import { useServerAction } from '@/components/actions/useServerAction';
import type { ButtonProps } from '@/components/buttons/Button';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentUser } from '@/session/useCurrentUser';
import { editUserTOSMutation } from './editUserTOSMutation';

export function AcceptTermsOfServiceButton(props: Pick<ButtonProps, 'children'>) {
  const { t } = useTranslation();
  const { currentUser, setCurrentUserLocally } = useCurrentUser();
  const accept = useServerAction({
    action: () => editUserTOSMutation({ t, currentUser }),
    onDone: ({ data }) => setCurrentUserLocally(data),
  });

  return (
    <>
      <ActionError action={accept} marginTop="m" />
      <ActionButton action={accept} closesSheet variant="contained" marginTop="l" {...props} />
    </>
  );
}
