import { Text } from '@/components/primitives/Text';
import { ControlledCheckboxAndContent } from '@/forms/fields/ControlledCheckboxAndContent';
import { ControlledEmailField } from '@/forms/fields/ControlledEmailField';
import { RichText, withoutTags } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { use } from 'react';
import { AnchorToTOS } from '../../AnchorToTOS';
import { RegisterStackContext } from '../RegisterStackContext';

export function EmailStepForm() {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.email.fields' });
  const { isLoggedIn } = use(RegisterStackContext);

  return (
    <>
      <ControlledEmailField controllerName="email" disabled={isLoggedIn} marginBottom="m" />
      <ControlledCheckboxAndContent
        controllerName="acceptCgu"
        aria-label={withoutTags(t('acceptTOS.text'))}
        marginBottom="m"
      >
        <Text color="highlighted">
          <RichText t={t} i18nKey="acceptTOS.text" components={[<AnchorToTOS key="terms" />]} />
        </Text>
      </ControlledCheckboxAndContent>
      <ControlledCheckboxAndContent controllerName="notificationNewsletter">
        {t('signupNewsletter.text')}
      </ControlledCheckboxAndContent>
    </>
  );
}
