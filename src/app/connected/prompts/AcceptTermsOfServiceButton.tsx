import { Button, type ButtonProps } from '@/components/buttons/Button';
import { useBottomModal } from '@/components/sheets/useBottomModal';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useMutation } from '@tanstack/react-query';
import { editUserTOSMutation } from './editUserTOSMutation';
import { PromptError } from './PromptError';

export function AcceptTermsOfServiceButton(props: ButtonProps) {
  const { t } = useTranslation();
  const { currentUser, setCurrentUserLocally } = useCurrentUser();
  const { dismiss } = useBottomModal();

  const { mutate, isPending, isSuccess, error } = useMutation({
    mutationFn: editUserTOSMutation,
    onSuccess: async ({ data }) => {
      await setCurrentUserLocally(data);
      dismiss();
    },
  });

  return (
    <>
      <PromptError error={error} />
      <Button
        loading={isPending}
        busy={isPending || isSuccess}
        onPress={() => currentUser && mutate({ t, currentUser })}
        {...props}
      />
    </>
  );
}
