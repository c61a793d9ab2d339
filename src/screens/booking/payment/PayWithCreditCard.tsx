import type { AvailablePaymentMethod } from '@/api/records/payments';
import { CardSelectable } from '@/components/cards/CardSelectable';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Box } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { useTheme } from '@/components/theme/useTheme';
import { Radio, RADIO_DEFAULT_DIMENSION } from '@/forms/choices/Radio';
import { useTranslation } from '@/i18n/useTranslation';
import CardIcon from '@assets/icons/credit-card.svg';
import LockIcon from '@assets/icons/lock.svg';
import ShieldIcon from '@assets/icons/shield-check.svg';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { useController, useFormContext } from 'react-hook-form';
import { useBookRideStack } from '../BookRideStackContext';
import { CreditCardsSelect } from './CreditCardsSelect';
import { NewCardFields } from './NewCardFields';
import { type PaymentStepValues, PayWithCreditCardOption } from './paymentStepData';

const ICON_SIZE = 20;

export interface PaymentMethodCardProps {
  /** The instalments of the payment method, none if it pays the whole price at once. */
  installments: NonNullable<AvailablePaymentMethod['payment_schedule']>;
  isSelected: boolean;
  disabled: boolean;
  onPress: () => void;
  payButton: ReactNode;
}

export function PayWithCreditCard({ payButton, installments, ...props }: PaymentMethodCardProps) {
  const { t } = useTranslation('rides', {
    keyPrefix: 'book.steps.payment.fields.payment.choices.payWithCreditCard',
  });
  const { isSelected } = props;
  return (
    <CardSelectable aria-label={t('title')} padding="m" {...props}>
      <Box flexDirection="row" alignItems="center" gap="s">
        <Text flex={1} variant="heading3" color={isSelected ? 'primary' : 'highlighted'}>
          {t('title')}
        </Text>
        {[CardIcon, ShieldIcon, LockIcon].map((icon, index) => (
          <SvgIcon key={index} icon={icon} width={ICON_SIZE} height={ICON_SIZE} color="primary" />
        ))}
      </Box>
      {isSelected && (
        <Box marginTop="m">
          <PayWithCreditCardContent />
          {payButton}
        </Box>
      )}
    </CardSelectable>
  );
}

/** The choice between a saved card and a new one. Without saved cards, only the fields of a new card. */
function PayWithCreditCardContent() {
  const { t } = useTranslation('rides', {
    keyPrefix: 'book.steps.payment.fields.payment.choices.payWithCreditCard',
  });
  const { creditCards } = useBookRideStack();
  const { field } = useController<PaymentStepValues, 'creditCard.option'>({ name: 'creditCard.option' });
  useForgetDeletedCard();
  if (creditCards.length === 0) return <NewCardFields />;

  return (
    <Box role="radiogroup" aria-label={t('title')} gap="m">
      {Object.values(PayWithCreditCardOption).map((option) => (
        <CardOption
          key={option}
          title={t(`options.${option}.title`)}
          isSelected={field.value === option}
          onSelect={() => field.onChange(option)}
        >
          {option === 'existingCard' ? <CreditCardsSelect /> : <NewCardFields />}
        </CardOption>
      ))}
    </Box>
  );
}

/** Clears the selection if another device has deleted the selected card. */
function useForgetDeletedCard() {
  const { creditCards } = useBookRideStack();
  const { getValues, setValue } = useFormContext<PaymentStepValues>();
  const forgetDeletedCard = useEffectEvent(() => {
    const { registeredCard } = getValues('creditCard');
    if (!registeredCard || creditCards.some(({ id }) => id === registeredCard.id)) return;
    setValue('creditCard.registeredCard', undefined);
    if (creditCards.length === 0) setValue('creditCard.option', 'newCard');
  });
  useEffect(() => forgetDeletedCard(), [creditCards]);
}

interface CardOptionProps {
  title: string;
  isSelected: boolean;
  onSelect: () => void;
  children: ReactNode;
}

function CardOption({ title, isSelected, onSelect, children }: CardOptionProps) {
  const { spacing } = useTheme();
  return (
    <Box>
      <PressableHighlight
        role="radio"
        aria-checked={isSelected}
        flexDirection="row"
        alignItems="center"
        hitSlop={{ top: 12, bottom: 12 }}
        onPress={onSelect}
      >
        <Radio color="primary" value={isSelected} />
        <Text flex={1} color="highlighted" marginLeft="s">
          {title}
        </Text>
      </PressableHighlight>
      {isSelected && (
        <Box marginTop="sToM" style={{ marginLeft: RADIO_DEFAULT_DIMENSION + spacing.s }}>
          {children}
        </Box>
      )}
    </Box>
  );
}
