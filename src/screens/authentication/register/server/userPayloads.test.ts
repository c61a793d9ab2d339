import { getInformationsStepDefaultValues } from '../informations/informationsStepData';
import { CustomerOrProKinds, SenderOrRiderKinds } from '../roles/roleStepsData';
import {
  type AccountStepsValues,
  transformRegisterStepValuesToEditedUser,
  transformRegisterStepValuesToRegisteredUser,
} from './userPayloads';

const VALUES: AccountStepsValues = {
  email: { email: 'camille@velmaro.test', acceptCgu: true, notificationNewsletter: false },
  senderOrRider: { kind: SenderOrRiderKinds.Sender },
  customerOrPro: { kind: CustomerOrProKinds.Pro },
  informations: { ...getInformationsStepDefaultValues(), password: 'Velmaro1!', companyAddress2: '' },
};

test('a new account is sent with password and consents, and marked as finished', () => {
  expect(transformRegisterStepValuesToRegisteredUser(VALUES)).toMatchObject({
    sign_up_finished: true,
    accept_cgu: true,
    notification_newsletter: false,
    role: 'shop_owner',
    customer_role: undefined,
    password: 'Velmaro1!',
    referred_by_code: '',
    company_address2: undefined,
  });
});

test('completing an account sends no password, and no role if the registration does not offer the current one', () => {
  const completion = transformRegisterStepValuesToEditedUser(VALUES, 'customer');
  expect(completion).toMatchObject({ role: 'shop_owner' });
  expect(completion).not.toHaveProperty('password');
  expect(completion).not.toHaveProperty('sign_up_finished');

  const driver = transformRegisterStepValuesToEditedUser(VALUES, 'company_driver');
  expect(driver).not.toHaveProperty('role');
  expect(driver).not.toHaveProperty('customer_role');
});
