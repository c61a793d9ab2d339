import type { CustomerRole } from '@/api/enumerations/users';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { useTranslation } from '@/i18n/useTranslation';
import type { useSetCustomerRole } from '@/session/useSetCustomerRole';

interface SetCustomerRoleButtonProps extends ButtonProps {
  customerRole: CustomerRole;
  /** One for all the roles: while the server takes an answer, there is no other. */
  choice: ReturnType<typeof useSetCustomerRole>;
}

export function SetCustomerRoleButton({ customerRole, choice, ...props }: SetCustomerRoleButtonProps) {
  const { t } = useTranslation('commons', {
    keyPrefix: 'customerSubRole.modalContent.setSubRoleButton.label',
  });
  const { mutate, isPending, isSuccess, variables: chosenRole } = choice;

  return (
    <Button
      variant="contained"
      loading={isPending && customerRole === chosenRole}
      busy={isPending || isSuccess}
      onPress={() => mutate(customerRole)}
      {...props}
    >
      {t(customerRole)}
    </Button>
  );
}
