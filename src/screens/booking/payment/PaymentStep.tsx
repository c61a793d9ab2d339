import type { AvailablePaymentMethod } from '@/api/records/payments';
import { Loading } from '@/components/buttons/Loading';
import { FailedRead } from '@/components/page/FailedRead';
import { ScrollIntoViewContext } from '@/components/page/ScrollViewWithInputs';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { StepPreviousButton } from '@/forms/wizard/StepButtons';
import { StepFooterError } from '@/forms/wizard/StepFooterError';
import { useStepSubmit } from '@/forms/wizard/useStepSubmit';
import { useWizardScreenContext } from '@/forms/wizard/WizardScreenContext';
import { useTranslation } from '@/i18n/useTranslation';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { useController, useFormContext } from 'react-hook-form';
import type { View } from 'react-native';
import { useBookRideStack } from '../BookRideStackContext';
import { BookRideStepContainer } from '../BookRideStepContainer';
import { PayButton } from './PayButton';
import { PayInInstallments } from './PayInInstallments';
import type { PaymentStepValues } from './paymentStepData';
import { PayWithCreditCard } from './PayWithCreditCard';
import { useAvailablePaymentMethods } from './useAvailablePaymentMethods';

/** Exists only as long as there is something to pay. */
export function PaymentStep() {
  const { rideId, offerId } = useBookRideStack();
  const { data: methods, error, refetch } = useAvailablePaymentMethods({ rideId, offerId });

  if (methods) {
    return (
      <BookRideStepContainer showFooter={false} showOfferCreator={false}>
        <PaymentFields methods={methods.filter(({ id }) => id !== 'wallet')} />
      </BookRideStepContainer>
    );
  }
  return (
    <Box flex={1} justifyContent="center" padding="m">
      {error ? (
        <FailedRead size="screen" error={error} refetch={refetch} showGoBackButton={false} />
      ) : (
        <Loading />
      )}
    </Box>
  );
}

function PaymentFields({ methods }: { methods: AvailablePaymentMethod[] }) {
  const { t } = useTranslation('rides', { keyPrefix: 'book.steps.payment.fields.payment' });
  const pay = usePayment();

  return (
    <>
      <Text role="heading" variant="heading2" color="highlighted" textAlign="center">
        {t('title')}
      </Text>
      <Text textAlign="center" marginTop="s" marginBottom="l">
        {t('content')}
      </Text>
      {methods.length > 0 ? (
        <PaymentMethods methods={methods} pay={pay} />
      ) : (
        <Text role="status" color="highlighted" textAlign="center">
          {t('noMethod')}
        </Text>
      )}
      <Box flexGrow={1} justifyContent="flex-end" marginTop="l" gap="sToM">
        <PaymentError error={pay.error} />
        <StepPreviousButton />
      </Box>
    </>
  );
}

/** The button that was pressed may stand far above it. */
function PaymentError({ error }: { error: Error | null }) {
  const frame = useRef<View>(null);
  const scrollIntoView = use(ScrollIntoViewContext);
  useEffect(() => {
    if (error && frame.current) scrollIntoView?.(frame.current);
  }, [error, scrollIntoView]);
  return (
    <Box ref={frame}>
      <StepFooterError error={error ?? undefined} />
    </Box>
  );
}

/** One payment for the whole step, whichever button begins it. */
function usePayment() {
  const { onFinish } = useWizardScreenContext();
  const { setValue } = useFormContext();

  return useStepSubmit({
    action: (values) =>
      onFinish({ currentStepValues: values }).finally(() => {
        // What the payment provider has been given is gone from the values, and goes from the form.
        if (values.creditCard) setValue('creditCard.newCreditCard', values.creditCard.newCreditCard);
      }),
  });
}

interface PaymentMethodsProps {
  methods: AvailablePaymentMethod[];
  pay: ReturnType<typeof usePayment>;
}

function PaymentMethods({ methods, pay }: PaymentMethodsProps) {
  const { t } = useTranslation('rides');
  const { field } = useController<PaymentStepValues, 'selectedPaymentMethod'>({
    name: 'selectedPaymentMethod',
  });
  const { value: selected, onChange: select } = field;

  // One that was chosen before a coupon may not be offered any more.
  const onlyMethod = methods.length === 1 ? methods[0]?.id : undefined;
  const selectOnlyMethod = useEffectEvent(() => {
    if (onlyMethod && selected !== onlyMethod) select(onlyMethod);
  });
  useEffect(() => selectOnlyMethod(), [onlyMethod]);

  return (
    <Box role="radiogroup" aria-label={t('book.steps.payment.label')} gap="m">
      {methods.map(({ id, payment_schedule }) => {
        const card = {
          isSelected: selected === id,
          disabled: pay.isRunning,
          onPress: () => select(id),
          payButton: <PayButton paymentMethod={id} pay={pay} />,
        };
        return id === 'floa4x' ? (
          <PayInInstallments key={id} installments={payment_schedule ?? []} {...card} />
        ) : (
          <PayWithCreditCard key={id} {...card} />
        );
      })}
    </Box>
  );
}
