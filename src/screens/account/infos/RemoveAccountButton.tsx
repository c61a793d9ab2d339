import { apiClient } from '@/api/apiClient';
import type { AccountDeletionCheck } from '@/api/records/user';
import { unwrap } from '@/api/unwrap';
import type { CurrentUserProfileRoutes, NavigationWithin } from '@/app/routes';
import { ActionButton } from '@/components/actions/ActionButton';
import { ActionError } from '@/components/actions/ActionError';
import { sendOnce } from '@/api/sendOnce';
import { useServerAction } from '@/components/actions/useServerAction';
import { Loading } from '@/components/buttons/Loading';
import { PressableHighlight, type PressableHighlightProps } from '@/components/buttons/PressableHighlight';
import { useGoToTab } from '@/components/navigation/useGoToTab';
import { FailedRead } from '@/components/page/FailedRead';
import { Link } from '@/components/page/Link';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { signOut } from '@/session/signOut';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { forgetAccount } from './forgetAccount';
import { getRemovalContent } from './getRemovalContent';
import { useCanDeleteAccount } from './useCanDeleteAccount';

const KEY_PREFIX = 'informations.removeAccountButton';

/** Opens a sheet that deletes the account, or says why that is not possible yet. */
export function RemoveAccountButton(props: Omit<PressableHighlightProps, 'children' | 'onPress'>) {
  const { t } = useTranslation('profile', { keyPrefix: KEY_PREFIX });
  const modal = useRef<BottomModalHandle>(null);
  return (
    <>
      <PressableHighlight
        role="link"
        alignSelf="center"
        hitSlop={12}
        {...props}
        onPress={() => modal.current?.present()}
      >
        <Link color="highlighted" displayArrow={false}>
          {t('label')}
        </Link>
      </PressableHighlight>
      <BottomModal ref={modal} name="remove-account" aria-label={t('label')}>
        <RemoveAccountContent />
      </BottomModal>
    </>
  );
}

function RemoveAccountContent() {
  const { currentUser } = useCurrentUser();
  const check = useCanDeleteAccount({ userId: currentUser?.id });
  if (check.data) return <RemovalAnswer answer={check.data} />;
  return check.error ? <FailedRead error={check.error} refetch={check.refetch} /> : <Loading />;
}

function RemovalAnswer({ answer }: { answer: AccountDeletionCheck }) {
  const { t } = useTranslation('profile', { keyPrefix: `${KEY_PREFIX}.modalContents` });
  const { t: tCommons } = useTranslation();
  const goToTab = useGoToTab();
  const navigation = useNavigation<NavigationWithin<CurrentUserProfileRoutes>>();
  const { text, action } = getRemovalContent(answer);
  const goToRides = () => goToTab({ screen: 'UserRelatedRides' });

  return (
    <>
      <ModalTitle>{t('accountRemovable.title')}</ModalTitle>
      <Text textAlign="center" marginBottom="l">
        {text ? t(text) : tCommons('pleaseContactSupport')}
      </Text>
      {action === 'confirmAccountRemoval' && <ConfirmAccountRemovalButton />}
      {action && action !== 'confirmAccountRemoval' && (
        <DismissBottomModalButton
          variant="contained"
          marginBottom="xs"
          onPress={action === 'seeTransactions' ? () => navigation.navigate('Transactions') : goToRides}
        >
          {t(`actions.${action}.label`)}
        </DismissBottomModalButton>
      )}
      <DismissBottomModalButton>{t('actions.cancel.label')}</DismissBottomModalButton>
    </>
  );
}

function ConfirmAccountRemovalButton() {
  const { t } = useTranslation('profile', { keyPrefix: `${KEY_PREFIX}.modalContents.actions` });
  const { t: tCommons } = useTranslation();
  const { currentUser } = useCurrentUser();
  const removeAccount = useServerAction({
    action: async (userId: number) => {
      await deleteUserMutation({ userId, t: tCommons });
      // Delete the local data here and not in `onDone`, which does not run if the server ends the session before it
      // answers.
      await forgetAccount(userId);
    },
    onDone: () => signOut(),
  });
  if (!currentUser) return null;

  return (
    <>
      <ActionError action={removeAccount} marginBottom="m" />
      <ActionButton
        variant="outlined"
        color="error"
        marginBottom="xs"
        action={removeAccount}
        variables={currentUser.id}
      >
        {t('confirmAccountRemoval.label')}
      </ActionButton>
    </>
  );
}

async function deleteUserMutation({ userId, t }: { userId: number } & WithTranslation): Promise<void> {
  log('deleteUserMutation', 'Deleting the account...');
  const { profile, authentication } = apiClient.endpoints;
  await sendOnce({
    name: `deletion of user ${userId}`,
    // Stop if the session has already ended. A refused session would otherwise count as proof that the account is
    // deleted.
    noteBefore: async () => unwrap(await authentication.validateToken(), t).data.id,
    send: async () => unwrap<unknown>(await profile.deleteUser(userId), t),
    findResult: async () => (await authentication.validateToken()).status === 401 || undefined,
  });
}
