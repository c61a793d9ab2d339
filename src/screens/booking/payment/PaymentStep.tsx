import type { ServerAction } from '@/components/actions/useServerAction';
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
import { useAvailablePaymentMethods } from '@/queries/useAvailablePaymentMethods';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { useController } from 'react-hook-form';
import type { View } from 'react-native';
import { useBookRideStack } from '../BookRideStackContext';
import { BookRideStepContainer } from '../BookRideStepContainer';
import { PayButton } from './PayButton';
import { getShownMethods, SHOWN_METHODS } from './paymentMethods';
import type { PaymentStepValues } from './paymentStepData';

/** The last step of the wizard. The wizard leaves it out if nothing is to be paid. */
export function PaymentStep() {
  const { rideId, offerId } = useBookRideStack();
  const { data, error, refetch } = useAvailablePaymentMethods({ rideId, offerId });

  if (data) {
    return (
      <BookRideStepContainer showFooter={false} showOfferCreator={false}>
        <PaymentFields methods={getShownMethods(data)} />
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

type ShownMethods = ReturnType<typeof getShownMethods>;

function PaymentFields({ methods }: { methods: ShownMethods }) {
  const { t } = useTranslation('rides', { keyPrefix: 'book.steps.payment.fields.payment' });
  const { onFinish } = useWizardScreenContext();
  // All pay buttons share one action, so that only one payment runs.
  const pay = useStepSubmit({ action: (currentStepValues) => onFinish({ currentStepValues }) });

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

/** Scrolls into view, because the pressed button may be far above. */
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

interface PaymentMethodsProps {
  methods: ShownMethods;
  pay: ServerAction;
}

function PaymentMethods({ methods, pay }: PaymentMethodsProps) {
  const { t } = useTranslation('rides');
  const { offer } = useBookRideStack();
  const { field } = useController<PaymentStepValues, 'selectedPaymentMethod'>({
    name: 'selectedPaymentMethod',
  });
  const { value: selected, onChange: select } = field;

  // Select the only method that is left: the selected one may no longer be offered after a coupon has lowered the
  // price.
  const onlyMethod = methods.length === 1 ? methods[0]?.id : undefined;
  const selectOnlyMethod = useEffectEvent(() => {
    if (onlyMethod && selected !== onlyMethod) select(onlyMethod);
  });
  useEffect(() => selectOnlyMethod(), [onlyMethod]);

  return (
    <Box role="radiogroup" aria-label={t('book.steps.payment.label')} gap="m">
      {methods.map(({ id, installments }) => {
        const { card: MethodCard, label } = SHOWN_METHODS[id];
        return (
          <MethodCard
            key={id}
            installments={installments}
            isSelected={selected === id}
            disabled={pay.isRunning}
            onPress={() => select(id)}
            payButton={<PayButton pay={pay}>{label(t, offer.price_to_pay ?? 0)}</PayButton>}
          />
        );
      })}
    </Box>
  );
}
