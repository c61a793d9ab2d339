import { useServerAction } from '@/components/actions/useServerAction';
import { Loading } from '@/components/buttons/Loading';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { useFormContext } from 'react-hook-form';
import type { ContactStepValues } from '../contactStepData';
import { sendCode } from '../phoneVerification';

export function VerifyCodeResendLink({ setError }: { setError: (error: Error) => void }) {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.contact.substeps.code' });
  const { clearErrors } = useFormContext<ContactStepValues>();
  const resendCode = useServerAction({
    action: () => {
      // What was wrong with the last code would hide what goes wrong now.
      clearErrors('code');
      // The step shows already; whoever has gone back to the number meanwhile stays there.
      return sendCode({ setStep: () => undefined, t });
    },
    onFailed: setError,
  });

  return (
    <Box alignItems="center" marginTop="m">
      {resendCode.isRunning ? (
        <Loading />
      ) : (
        <PressableHighlight role="link" hitSlop={12} onPress={() => resendCode.run()}>
          <Text customColor="primary">{t('resendCodeLinkLabel')}</Text>
        </PressableHighlight>
      )}
    </Box>
  );
}
