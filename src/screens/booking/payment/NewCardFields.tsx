import type { TextInputProps } from '@/components/fields/TextInput';
import { TextFieldIcon } from '@/components/fields/TextFieldIcon';
import { Box } from '@/components/primitives/Box';
import type { SvgComponent } from '@/components/primitives/SvgIcon';
import { ControlledCheckboxAndContent } from '@/forms/fields/ControlledCheckboxAndContent';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { MASKS } from '@/forms/masks';
import { useTranslation } from '@/i18n/useTranslation';
import CalendarIcon from '@assets/icons/calendar.svg';
import CardIcon from '@assets/icons/credit-card.svg';
import LockIcon from '@assets/icons/lock.svg';
import type { PaymentStepValues } from './paymentStepData';

const FIELDS: Record<
  'cardNumber' | 'cardExpirationDate' | 'cardVerificationNumber',
  { icon: SvgComponent; input: TextInputProps }
> = {
  cardNumber: { icon: CardIcon, input: { mask: MASKS.cardNumber, autoComplete: 'cc-number' } },
  cardExpirationDate: { icon: CalendarIcon, input: { mask: MASKS.yearMonth, autoComplete: 'cc-exp' } },
  cardVerificationNumber: {
    icon: LockIcon,
    input: { mask: MASKS.cardVerificationNumber, autoComplete: 'cc-csc' },
  },
};

/** The fields of a new card. The form only checks that they are filled in; the payment provider validates the card. */
export function NewCardFields() {
  const { t } = useTranslation('rides', {
    keyPrefix: 'book.steps.payment.fields.payment.choices.payWithCreditCard.options.newCard.fields',
  });
  return (
    <Box gap="sToM">
      {(['cardNumber', 'cardExpirationDate', 'cardVerificationNumber'] as const).map((name) => (
        <ControlledTextField<PaymentStepValues>
          key={name}
          controllerName={`creditCard.newCreditCard.${name}`}
          label={t(`${name}.label`)}
          textFieldProps={{
            beforeInput: <TextFieldIcon icon={FIELDS[name].icon} />,
            textInputProps: {
              ...FIELDS[name].input,
              useMask: true,
              keyboardType: 'numeric',
              placeholder: t(`${name}.placeholder`),
            },
          }}
        />
      ))}
      <ControlledCheckboxAndContent<PaymentStepValues> controllerName="creditCard.newCreditCard.saveCreditCard">
        {t('registerCreditCard.label')}
      </ControlledCheckboxAndContent>
    </Box>
  );
}
