import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse, getErrorMessage, ShownError } from '@/api/getErrorFromResponse';
import type { AppliedCoupon } from '@/api/records/payments';
import { ActionButton } from '@/components/actions/ActionButton';
import { useActionError, useServerAction } from '@/components/actions/useServerAction';
import { TextField } from '@/components/fields/TextField';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { FormField } from '@/forms/fields/FormField';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { queryClient } from '@/queries/queryClient';
import { USE_RIDE_OFFER_QUERY_KEY } from '@/queries/useRideOffer';
import { useState } from 'react';
import { useController, useFormContext } from 'react-hook-form';
import { useBookRideStack } from '../BookRideStackContext';
import type { SummaryStepValues } from './summaryStepData';

export function CouponFields(props: Omit<BoxProps, 'children'>) {
  const { t } = useTranslation('rides', { keyPrefix: 'book.steps.payment.fields.coupon' });
  return (
    <Box {...props}>
      <FieldsSectionTitle>{t('title')}</FieldsSectionTitle>
      <CouponField />
    </Box>
  );
}

function CouponField() {
  const { t } = useTranslation('rides', { keyPrefix: 'book.steps.payment.fields.coupon' });
  const { rideId, offerId } = useBookRideStack();
  const { clearErrors } = useFormContext<SummaryStepValues>();
  const { field, fieldState } = useController<SummaryStepValues, 'coupon'>({ name: 'coupon' });
  const code = field.value?.typed ?? field.value?.code ?? '';
  const [hasApplied, setHasApplied] = useState(false);
  // Hide the success message once another code is typed, which the step then refuses as not applied.
  const isApplied = hasApplied && code === field.value?.code;

  const apply = useServerAction({
    action: () => {
      clearErrors('coupon');
      setHasApplied(false);
      return applyCoupon({ rideId, offerId, code: code.trim(), t });
    },
    onDone: async ({ result: { coupon_id, coupon_code, coupon_value } }) => {
      field.onChange({ id: coupon_id, code: coupon_code, value: coupon_value });
      // Remove the error "not applied yet", which shows if the user has pressed "next" during the request.
      clearErrors('coupon');
      // Refetch the offer for its new amounts, and for whether a payment step is still needed.
      await queryClient.refetchQueries({ queryKey: [USE_RIDE_OFFER_QUERY_KEY, { rideId, offerId }] });
      setHasApplied(true);
    },
  });
  const refusal = useActionError(apply);
  const error = fieldState.error?.message ?? (refusal ? getErrorMessage(refusal, t) : undefined);
  const applyTyped = () => (code.trim() ? apply.run() : undefined);

  return (
    <>
      <FormField controllerName="coupon" error={error}>
        <Box flexDirection="row" alignItems="center" gap="s">
          <TextField
            flex={1}
            color={isApplied ? 'success' : error ? 'error' : 'default'}
            textInputProps={{
              'aria-label': t('title'),
              autoCapitalize: 'none',
              autoCorrect: false,
              placeholder: t('fields.coupon.placeholder'),
              value: code,
              onChangeText: (typed) => {
                clearErrors('coupon');
                apply.reset();
                field.onChange({ ...field.value, typed });
              },
              onSubmitEditing: applyTyped,
            }}
          />
          <ActionButton
            action={{ ...apply, run: async () => Boolean(await applyTyped()) }}
            variant="contained"
            color="secondary"
          >
            {t('fields.coupon.buttonLabel')}
          </ActionButton>
        </Box>
      </FormField>
      {isApplied && (
        <Text role="status" color="success" marginTop="s">
          {t('fields.coupon.success')}
        </Text>
      )}
    </>
  );
}

interface CouponArguments {
  rideId: number;
  offerId: number;
  code: string;
}

/** Applies the coupon to the offer on the server, which lowers the price. */
async function applyCoupon({ t, ...coupon }: CouponArguments & WithTranslation): Promise<AppliedCoupon> {
  const response = await apiClient.endpoints.checkout.applyCoupon(coupon);
  if (response.ok) return response.data;
  // Blame the code only for these refusals: others come from a payment under way or a server that is down.
  const isAboutCode = [404, 422].includes(response.status) && !response.data.code;
  throw isAboutCode
    ? new ShownError(t('couponNotFound', { ns: 'commons' }))
    : getErrorFromResponse(response, t);
}
