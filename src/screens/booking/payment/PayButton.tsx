import type { PaymentMethod } from '@/api/enumerations/payments';
import { transformPriceToFormattedPrice } from '@/api/money';
import { ActionButton } from '@/components/actions/ActionButton';
import type { ServerAction } from '@/components/actions/useServerAction';
import { useTranslation } from '@/i18n/useTranslation';
import { useWatch } from 'react-hook-form';
import { useBookRideStack } from '../BookRideStackContext';
import { getIsPayButtonDisabled, type PaymentStepValues } from './paymentStepData';

interface PayButtonProps {
  paymentMethod: PaymentMethod;
  pay: ServerAction;
}

export function PayButton({ paymentMethod, pay }: PayButtonProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'book.steps.payment.fields.payment.payButton' });
  const { offer } = useBookRideStack();
  const values = useWatch() as PaymentStepValues;
  return (
    <ActionButton action={pay} variant="contained" disabled={getIsPayButtonDisabled(values)} marginTop="m">
      {paymentMethod === 'floa4x'
        ? t('floa4x.label')
        : t('credit_card.label', { amount: transformPriceToFormattedPrice(offer.price_to_pay ?? 0) })}
    </ActionButton>
  );
}
