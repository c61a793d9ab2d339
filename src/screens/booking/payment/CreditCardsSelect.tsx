import { Text } from '@/components/primitives/Text';
import { FormField } from '@/forms/fields/FormField';
import { Select } from '@/forms/select/Select';
import type { SelectItems } from '@/forms/select/selectItems';
import { useTranslation } from '@/i18n/useTranslation';
import { useController } from 'react-hook-form';
import { isCardExpired } from '../../money/isCardExpired';
import { getFirstError } from '../../places/getFirstError';
import { useBookRideStack } from '../BookRideStackContext';
import { getRegisteredCardValue, getUsableCreditCards, type PaymentStepValues } from './paymentStepData';

/** Lists the saved cards. An expired card can be selected, which disables the pay button. */
export function CreditCardsSelect() {
  const { t } = useTranslation('rides', {
    keyPrefix:
      'book.steps.payment.fields.payment.choices.payWithCreditCard.options.existingCard.fields.creditCardsSelect',
  });
  const { creditCards } = useBookRideStack();
  const { field, fieldState } = useController<PaymentStepValues, 'creditCard.registeredCard'>({
    name: 'creditCard.registeredCard',
  });
  const error = getFirstError(fieldState.error);
  const chosenCard = field.value;

  const items: SelectItems = Object.fromEntries(
    getUsableCreditCards(creditCards).map((card) => {
      const { id, expirationDate } = getRegisteredCardValue(card);
      const label = (
        <Text color={isCardExpired(expirationDate) ? 'error' : 'highlighted'}>
          {t('itemLabel', { number: card.hidden_card_number, expirationDate })}
        </Text>
      );
      return [id, { label }];
    }),
  );
  const choose = (key: string) => {
    const card = creditCards.find(({ id }) => String(id) === key);
    if (card) field.onChange(getRegisteredCardValue(card));
  };

  return (
    <FormField label={t('label')} controllerName={field.name} error={error}>
      <Select
        label={t('label')}
        items={items}
        selectedItem={chosenCard && String(chosenCard.id)}
        onChange={choose}
        error={error}
      />
    </FormField>
  );
}
