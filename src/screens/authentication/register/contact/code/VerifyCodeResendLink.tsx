import { getErrorMessage } from '@/api/getErrorMessage';
import { Loading } from '@/components/buttons/Loading';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import type { FooterError } from '@/forms/wizard/StepFooterContext';
import { useTranslation } from '@/i18n/useTranslation';
import { useMutation } from '@tanstack/react-query';
import { useFormContext } from 'react-hook-form';
import type { ContactStepValues } from '../contactStepData';
import { sendCode } from '../phoneVerification';

export function VerifyCodeResendLink({ setError }: { setError: (error: FooterError) => void }) {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.contact.substeps.code' });
  const { clearErrors } = useFormContext<ContactStepValues>();
  const { mutate, isPending } = useMutation({
    // What was wrong with the last code would hide what goes wrong now.
    onMutate: () => clearErrors('code'),
    // The step shows already; whoever has gone back to the number meanwhile stays there.
    mutationFn: () => sendCode({ setStep: () => undefined, t }),
    onError: (error) => setError({ message: getErrorMessage(error, t) }),
  });

  return (
    <Box alignItems="center" marginTop="m">
      {isPending ? (
        <Loading />
      ) : (
        <PressableHighlight role="link" hitSlop={12} onPress={() => mutate()}>
          <Text customColor="primary">{t('resendCodeLinkLabel')}</Text>
        </PressableHighlight>
      )}
    </Box>
  );
}
