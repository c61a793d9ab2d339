import { editUserSurely } from '@/api/editUserSurely';
import { ShownError } from '@/api/getErrorFromResponse';
import type { User } from '@/api/records/user';
import { ShortDivider } from '@/components/page/Divider';
import { FailedRead } from '@/components/page/FailedRead';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { useFetchStateElements } from '@/components/page/useFetchStateElements';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { log } from '@/core/log';
import { ControlledAddressFields } from '@/forms/fields/ControlledAddressFields';
import { ControlledFullNameField, ControlledIbanField } from '@/forms/fields/namedTextFields';
import { ScreenForm, useLeaveSavedForm } from '@/forms/ScreenForm';
import { useFormAction } from '@/forms/useFormAction';
import { useKeptForm } from '@/forms/useKeptForm';
import { useSyncFormFields } from '@/forms/wizard/useSyncFormFields';
import { RichText } from '@/i18n/RichText';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useHasFirstTryEnded } from '@/queries/mergedFetchStates';
import { useCreditCards } from '@/queries/useCreditCards';
import { setCurrentUserLocally, useCurrentUser } from '@/session/useCurrentUser';
import { zodResolver } from '@hookform/resolvers/zod';
import {
  type BankDetails,
  getBankDetailsFormDefaultValues,
  getBankDetailsSchema,
  getLockedBankDetails,
  transformBankDetailsStepsValuesToUser,
  transformEditUserErrorsToBankDetailsKeys,
} from './bankDetails';
import { CreditCards } from './CreditCards';
import { isSameIban } from './isIban';

/** Each visit loads the cards again. */
const OPTIONS = { gcTime: 0 };

/** The saved cards, and the bank account for pay-outs. */
export function BankDetailsScreen() {
  const { t } = useTranslation('profile', { keyPrefix: 'bankDetails' });
  const { currentUser } = useCurrentUser();
  const creditCards = useCreditCards(OPTIONS);
  // The form does not wait for cards that fail to load: they have an error and a retry of their own.
  const isLoading = !useHasFirstTryEnded(creditCards);
  const loading = useFetchStateElements({ ...creditCards, isLoading, error: null });
  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader showGoBackTouchable label={t('screenHeaderTitle')} />
      {loading ?? (currentUser && <BankDetailsForm user={currentUser} creditCards={creditCards} />)}
    </Box>
  );
}

interface BankDetailsFormProps {
  user: User;
  creditCards: ReturnType<typeof useCreditCards>;
}

function BankDetailsForm({ user, creditCards }: BankDetailsFormProps) {
  const { t } = useTranslation('profile', { keyPrefix: 'bankDetails' });
  const isLocked = Boolean(user.bank_account_number);
  const savedValues = getBankDetailsFormDefaultValues(user);
  const { form, forget } = useKeptForm({
    name: 'bank details',
    values: savedValues,
    keptFields: ['name', 'iban', 'address', 'complement', 'postalCode', 'city'],
    resolver: zodResolver(getBankDetailsSchema({ isLocked, t })),
    reValidateMode: 'onSubmit',
  });
  const leave = useLeaveSavedForm(forget);
  // Another device may have saved the account, which locks these fields: show its values.
  useSyncFormFields(
    getLockedBankDetails(user).map((name) => [name, savedValues[name]] as const),
    form.setValue,
  );
  const save = useFormAction({
    form,
    action: (stepsValues: BankDetails) => updateBankDetails({ stepsValues, t }),
    onDone: () => leave(t('success')),
  });

  return (
    <ScreenForm form={form} save={save} gap="lToXl">
      <CreditCards
        creditCards={creditCards.data}
        failed={creditCards.error && <FailedRead error={creditCards.error} refetch={creditCards.refetch} />}
      />
      <ShortDivider marginVertical="none" />
      <BankDetailsFields user={user} />
    </ScreenForm>
  );
}

function BankDetailsFields({ user }: { user: User }) {
  const { t } = useTranslation('profile', { keyPrefix: 'bankDetails.form' });
  const lockedFields = getLockedBankDetails(user);
  return (
    <Box gap="m">
      <FieldsSectionTitle marginBottom={undefined}>{t('title')}</FieldsSectionTitle>
      <Text color="highlighted">
        <RichText
          t={t}
          i18nKey="hint"
          components={{ Highlighted: <Text color="highlighted" fontFamily="medium" /> }}
        />
      </Text>
      <ControlledFullNameField<BankDetails>
        controllerName="name"
        label={t('fields.name.label')}
        disabled={lockedFields.includes('name')}
      />
      <ControlledIbanField<BankDetails> controllerName="iban" disabled={lockedFields.includes('iban')} />
      <ControlledAddressFields<BankDetails> path="" />
    </Box>
  );
}

async function updateBankDetails({
  stepsValues,
  t,
}: WithTranslation & { stepsValues: BankDetails }): Promise<void> {
  log('updateBankDetails', 'Updating bank details...');
  const { data: user } = await editUserSurely({
    changes: transformBankDetailsStepsValuesToUser(stepsValues),
    read: transformEditUserErrorsToBankDetailsKeys,
    t,
  });
  await setCurrentUserLocally(user);
  // The server ignores a second bank account without an error, so report it here.
  if (!isSameIban(user.bank_account_number, stepsValues.iban)) {
    throw new ShownError(t('bankDetails.otherAccount', { ns: 'profile' }));
  }
  log('updateBankDetails', 'Bank details updated successfully');
}
