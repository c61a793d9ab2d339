import { USER_GENDERS } from '@/api/enumerations/users';
import type { User } from '@/api/records/user';
import { TextField } from '@/components/fields/TextField';
import { TEXT_FIELD_VERTICAL_PADDING } from '@/components/fields/textFieldConstants';
import { Anchor } from '@/components/page/Anchor';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { Box } from '@/components/primitives/Box';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { SimpleBottomModal } from '@/components/sheets/SimpleBottomModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { ControlledBirthDateField } from '@/forms/fields/ControlledBirthDateField';
import { ControlledNationalityField } from '@/forms/fields/ControlledCountryField';
import { ControlledEmailField } from '@/forms/fields/ControlledEmailField';
import { ControlledSelect } from '@/forms/fields/ControlledSelect';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { FormField } from '@/forms/fields/FormField';
import { ControlledFirstNameField, ControlledLastNameField } from '@/forms/fields/namedTextFields';
import { ScreenForm, useLeaveSavedForm } from '@/forms/ScreenForm';
import { useFormAction } from '@/forms/useFormAction';
import { useKeptForm } from '@/forms/useKeptForm';
import { useSyncFormFields } from '@/forms/wizard/useSyncFormFields';
import { useTranslation } from '@/i18n/useTranslation';
import { invalidateCurrentUser } from '@/queries/invalidate';
import { useCurrentUser } from '@/session/useCurrentUser';
import { zodResolver } from '@hookform/resolvers/zod';
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useOpenSignedInPage } from '../webHandOff';
import { AvatarField } from './AvatarField';
import { editUserMutation } from './editUserMutation';
import { IdentityFields } from './IdentityFields';
import {
  getLockedFields,
  getPersonalInformationsDefaultValues,
  getPersonalInformationsFormSchema,
  type LockedField,
  type PersonalInformations,
} from './personalInformations';

const EDIT_PHONE_URL = '/sign-up/phone/edit';

export function PersonalInformationsScreen() {
  const { t } = useTranslation('profile', { keyPrefix: 'personalInformations' });
  const { currentUser } = useCurrentUser();
  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader showGoBackTouchable label={t('screenHeaderTitle')} />
      {currentUser && <PersonalInformationsForm user={currentUser} />}
    </Box>
  );
}

function PersonalInformationsForm({ user }: { user: User }) {
  const { t } = useTranslation('profile', { keyPrefix: 'personalInformations.form' });
  const { t: tCommons } = useTranslation();
  const navigation = useNavigation();
  const confirmEmailModal = useRef<BottomModalHandle>(null);
  const savedValues = getPersonalInformationsDefaultValues(user);
  const { form, forget } = useKeptForm({
    name: 'profile',
    values: savedValues,
    keptFields: ['gender', 'firstname', 'lastname', 'birthdate', 'nationality', 'email', 'business_name'],
    resolver: zodResolver(getPersonalInformationsFormSchema({ t: tCommons, user })),
    reValidateMode: 'onSubmit',
  });
  const leave = useLeaveSavedForm(forget);
  useSyncFormFields(
    getLockedFields(user).map((name) => [name, savedValues[name]] as const),
    form.setValue,
  );
  const save = useFormAction({
    form,
    action: (values: PersonalInformations) => editUserMutation({ values, user, t: tCommons }),
    onDone: ({ result: savedUser, variables: { email } }) => {
      if (savedUser.email.toLowerCase() === email?.toLowerCase()) leave(t('success'));
      else confirmEmailModal.current?.present();
    },
  });

  return (
    <>
      <ScreenForm form={form} save={save} gap="m">
        <AvatarField />
        <PersonalFields user={user} />
        <IdentityFields user={user} marginTop="m" />
      </ScreenForm>
      <SimpleBottomModal
        ref={confirmEmailModal}
        name="confirm-email"
        title={t('successTitle')}
        content={t('emailSuccess')}
        actions={
          <DismissBottomModalButton variant="contained" onPress={() => navigation.goBack()}>
            {t('understoodCta')}
          </DismissBottomModalButton>
        }
      />
    </>
  );
}

function PersonalFields({ user }: { user: User }) {
  const { t } = useTranslation('profile', { keyPrefix: 'personalInformations.form.fields' });
  const { t: tCommons } = useTranslation();
  const lockedFields = getLockedFields(user);
  const getProps = (controllerName: LockedField) => ({
    controllerName,
    disabled: lockedFields.includes(controllerName),
  });
  const genders = Object.fromEntries(
    USER_GENDERS.map((gender) => [gender, { label: tCommons(`genders.${gender}`) }]),
  );

  return (
    <>
      <ControlledSelect<PersonalInformations>
        label={t('gender.label')}
        placeholder={t('gender.placeholder')}
        items={genders}
        {...getProps('gender')}
      />
      <Box flexDirection="row" gap="s">
        <ControlledFirstNameField<PersonalInformations> flex={1} {...getProps('firstname')} />
        <ControlledLastNameField<PersonalInformations> flex={1} {...getProps('lastname')} />
      </Box>
      <ControlledBirthDateField<PersonalInformations> {...getProps('birthdate')} />
      <ControlledNationalityField<PersonalInformations>
        placeholder={t('nationality.placeholder')}
        {...getProps('nationality')}
      />
      <ControlledEmailField<PersonalInformations> controllerName="email" />
      <PhoneField phone={user.phone} />
      {user.role === 'shop_owner' && (
        <ControlledTextField<PersonalInformations>
          label={t('businessName.label')}
          textFieldProps={{
            textInputProps: {
              placeholder: t('businessName.placeholder'),
              autoCapitalize: 'none',
              autoCorrect: false,
            },
          }}
          {...getProps('business_name')}
        />
      )}
    </>
  );
}

/** The phone number cannot be edited in the app: the web site changes it, with a code by text message. */
function PhoneField({ phone }: { phone: string | null }) {
  const { t } = useTranslation('profile', { keyPrefix: 'personalInformations.form.fields.phone' });
  const openSignedInPage = useOpenSignedInPage();
  const editPhone = async () => {
    await openSignedInPage(EDIT_PHONE_URL);
    await invalidateCurrentUser();
  };
  return (
    <FormField label={t('label')}>
      <TextField
        textInputProps={{ editable: false, value: phone ?? '', placeholder: t('placeholder') }}
        afterInput={
          <Anchor paddingVertical={TEXT_FIELD_VERTICAL_PADDING} onPress={editPhone}>
            {t('editButton.label')}
          </Anchor>
        }
      />
    </FormField>
  );
}
