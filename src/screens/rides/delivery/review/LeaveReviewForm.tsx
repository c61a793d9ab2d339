import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { ActionButton } from '@/components/actions/ActionButton';
import { useMultilineTextFieldHeight } from '@/components/fields/useMultilineTextFieldHeight';
import { requestStoreReview } from '@/components/page/openUrl';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { useBottomModal } from '@/components/sheets/useBottomModal';
import { useToast } from '@/components/toast/useToast';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { createControlledField } from '@/forms/fields/createControlledField';
import { FormField, type FormFieldProps } from '@/forms/fields/FormField';
import { useFormAction } from '@/forms/useFormAction';
import { useKeptForm } from '@/forms/useKeptForm';
import { keepPunctuation } from '@/i18n/keepPunctuation';
import type { Translate } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import { zodResolver } from '@hookform/resolvers/zod';
import { FormProvider } from 'react-hook-form';
import { z } from 'zod';
import { leaveReviewMutation, type ReviewParties } from './leaveReviewMutation';
import { Rating } from './Rating';

/** The initial values of the form, with 0 stars: none is chosen yet. */
const LEAVE_REVIEW_FORM_DEFAULT_VALUES = Object.freeze({ rating: 0 });

function getLeaveReviewFormSchema(t: Translate) {
  const message = t('mandatoryRating', { ns: 'form' });
  return z.object({ rating: z.int().min(1, message).max(5, message), comment: z.string().min(1) });
}

type Review = z.infer<ReturnType<typeof getLeaveReviewFormSchema>>;

/** From this number of stars on, the user is asked for a review in the app store too. */
const LEAST_RATING_FOR_STORE_REVIEW = 4;
const [MIN_LINES, MAX_LINES] = [3, 5];

export function LeaveReviewForm(parties: ReviewParties) {
  const { t } = useTranslation('commons', { keyPrefix: 'leaveReview' });
  const { close } = useBottomModal();
  const { showToast } = useToast();
  const [minHeight, maxHeight] = [
    useMultilineTextFieldHeight(MIN_LINES),
    useMultilineTextFieldHeight(MAX_LINES),
  ];

  const { form, forget } = useKeptForm<Review>({
    name: `review ${parties.rideId}`,
    values: { ...LEAVE_REVIEW_FORM_DEFAULT_VALUES, comment: '' },
    keptFields: ['rating', 'comment'],
    resolver: zodResolver(getLeaveReviewFormSchema(t)),
    reValidateMode: 'onSubmit',
  });
  const submit = useFormAction({
    form,
    action: (review) => leaveReviewMutation({ ...parties, ...review, t }),
    onDone: async ({ variables: { rating } }) => {
      forget();
      await close();
      QUERIES_INVALIDATORS.ratings.invalidateRatings(parties);
      showToast({ type: 'success', title: t('toastSuccess') });
      if (rating >= LEAST_RATING_FOR_STORE_REVIEW) await requestStoreReview();
    },
    onFailed: () => showToast({ type: 'error', title: t('anErrorOccurred', { ns: 'commons' }) }),
  });

  return (
    <FormProvider {...form}>
      <ControlledRating<Review> controllerName="rating" alignItems="center" />
      <ControlledTextField<Review>
        controllerName="comment"
        marginTop="l"
        textFieldProps={{
          textInputProps: {
            'aria-label': ACCESSIBILITY_NAMES.comment,
            placeholder: keepPunctuation(t('modalContents.form.fields.comment.placeholder')),
            multiline: true,
            isInBottomModal: true,
            style: { minHeight, maxHeight },
          },
        }}
      />
      <ActionButton action={submit} variant="contained" marginTop="l">
        {t('modalContents.form.actions.submit')}
      </ActionButton>
      <DismissBottomModalButton color="primary" marginTop="s">
        {t('modalContents.form.actions.cancel')}
      </DismissBottomModalButton>
    </FormProvider>
  );
}

interface RatingFieldProps extends Omit<FormFieldProps, 'children'> {
  value: number;
  onChange: (value: number) => void;
}

const ControlledRating = createControlledField(function RatingField({
  value,
  onChange,
  ...props
}: RatingFieldProps) {
  return (
    <FormField {...props}>
      <Rating value={value} onChange={onChange} />
    </FormField>
  );
});
