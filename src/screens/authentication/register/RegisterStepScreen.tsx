import { apiClient } from '@/api/apiClient';
import { getErrorFromUnsuccessfulResponse } from '@/api/getErrorFromResponse';
import { makeSure } from '@/api/makeSure';
import { unwrap } from '@/api/unwrap';
import { Analytics, AnalyticsEventType } from '@/core/analytics';
import { applicationStore } from '@/core/applicationStore';
import { StepHeader } from '@/forms/wizard/StepHeader';
import { useStepNavigation } from '@/forms/wizard/useStepNavigation';
import { type WizardBeforeContentProps, WizardScreen } from '@/forms/wizard/WizardScreen';
import type { Translate, WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { holdBackButton } from '@/platform/back-button';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import type { FieldValues } from 'react-hook-form';
import { getRegisterWizardData } from './getRegisterWizardData';
import { RegisterStackContext } from './RegisterStackContext';
import { RegisterSteps } from './registerSteps';
import { getRolesOfSteps } from './roles/getRolesOfSteps';
import { createOrEditUser, openOwnAccount } from './server/createOrEditUser';
import type { AccountStepsValues } from './server/userPayloads';

export function RegisterStepScreen() {
  const { t } = useTranslation('authentication');
  const { step } = useStepNavigation();
  const { stepsValues, setStepsValues } = use(RegisterStackContext);
  const { currentUser, isSignedIn, setCurrentUserLocally, updateCurrentUserLocally } = useCurrentUser();
  const { role } = getRolesOfSteps(stepsValues);

  const saveStepValues = (values: FieldValues) => setStepsValues((newest) => ({ ...newest, [step]: values }));

  const leaveStep = async (values: FieldValues) => {
    if (step === RegisterSteps.Email && !currentUser) {
      try {
        await checkEmailAvailability(values.email, t);
      } catch (error) {
        const password = stepsValues.informations?.password ?? '';
        await setCurrentUserLocally(await openOwnAccount({ email: values.email, password }, t, error));
      }
    }
    if (step === RegisterSteps.Informations) {
      // The cast is safe: the user has filled in the earlier steps, or their values come from the account.
      const accountValues = { ...stepsValues, informations: values } as AccountStepsValues;
      await setCurrentUserLocally(await createOrEditUser(accountValues, t, { currentUser }));
      // The account has been created: delete the passwords from the saved values and from the submitted ones.
      Object.assign(values, { password: '', passwordConfirmation: '' });
    }
  };

  const finish = async (phone: string) => {
    // Store this before the user is marked as verified: the signed-in screens then open at once, and read it.
    applicationStore.getState().setShowWelcomeScreen(true);
    await updateCurrentUserLocally({ phone, phone_verified: true });
    applicationStore.getState().setRegistration(null);
    await Analytics.logEvent(AnalyticsEventType.SignUpSuccess);
  };

  return (
    <WizardScreen
      data={getRegisterWizardData(isSignedIn, role)}
      stepsValues={stepsValues}
      setCurrentStepValues={saveStepValues}
      onNextStep={({ currentStepValues }) => leaveStep(currentStepValues)}
      onFinish={({ currentStepValues: { code, phone } }) =>
        checkPhoneCodeAndMaybeFinishRegister({ t, code, phone: phone.value, successCallback: finish })
      }
      beforeContent={RegisterBeforeContent}
    />
  );
}

/** The first step has no header: its buttons lead to the sign-in screen. */
function RegisterBeforeContent({ previousSteps, goToPreviousStep }: WizardBeforeContentProps) {
  const { t } = useTranslation('authentication', { keyPrefix: 'register' });
  const { isLoggedIn } = use(RegisterStackContext);
  const isFirstStep = previousSteps.length === 0;
  // Handle the back button once the account exists: the sign-in screen is no longer in the stack, so in a browser the
  // button would leave the app.
  const holdsBackButton = useIsFocused() && isLoggedIn && !isFirstStep;
  const goBack = useEffectEvent(goToPreviousStep);
  useEffect(() => (holdsBackButton ? holdBackButton(() => goBack()) : undefined), [holdsBackButton]);

  if (isFirstStep) return null;
  return (
    <StepHeader
      label={t('screenHeaderTitle')}
      showGoBackTouchable
      onGoBackTouchablePress={goToPreviousStep}
    />
  );
}

async function checkEmailAvailability(email: string, t: Translate): Promise<void> {
  unwrap(await apiClient.endpoints.checkers.checkEmail(email), t);
}

interface PhoneCode extends WithTranslation {
  code: string;
  phone: string;
  successCallback: (phone: string) => Promise<void>;
}

async function checkPhoneCodeAndMaybeFinishRegister({
  t,
  code,
  phone,
  successCallback,
}: PhoneCode): Promise<void> {
  const { checkers, authentication } = apiClient.endpoints;
  await makeSure({
    send: async () => {
      const response = await checkers.checkPhoneCode({ code, phone });
      if (!response.ok || response.data.success !== true) throw getErrorFromUnsuccessfulResponse(response, t);
    },
    isDone: async () => unwrap(await authentication.validateToken(), t).data.phone_verified,
  });
  void successCallback(phone);
}
