import { getErrorMessage } from '@/api/getErrorFromResponse';
import { Card, type CardProps } from '@/components/cards/Card';
import { useAnnouncement } from '@/components/useAnnouncement';
import { useTranslation } from '@/i18n/useTranslation';
import { useFormContext, useFormState } from 'react-hook-form';
import { isAnyErrorShown } from '../fields/useShownField';

interface StepFooterErrorProps extends CardProps {
  error?: Error;
}

/**
 * Says that some fields are invalid, followed by the errors that no field shows. Otherwise shows the error of the
 * action.
 */
export function StepFooterError({ error, ...props }: StepFooterErrorProps) {
  const { t } = useTranslation('form');
  const { control } = useFormContext();
  const { root, ...fieldErrors } = useFormState().errors;
  const isAnyWrong = Object.keys(fieldErrors).length > 0;
  const isAnyRed = isAnyErrorShown(control, fieldErrors);
  const formErrors = [
    isAnyRed && t('hasErrors'),
    isAnyWrong && !isAnyRed && t('wizardScreen.footer.actions.someFieldsAreInvalid', { ns: 'commons' }),
    root?.server?.message,
  ].filter(Boolean);
  const text = formErrors.length > 0 ? formErrors.join('\n') : error && getErrorMessage(error, t);
  useAnnouncement(text);

  if (!text) return null;
  return (
    <Card color="error" role="alert" {...props}>
      {text}
    </Card>
  );
}
