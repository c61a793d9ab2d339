import type { User } from '@/api/records/user';
import type { RegisterStepsValues } from './registerSteps';
import { continueRegistration, startRegistration } from './useRegisterStepsValues';

const ACCOUNT = { id: 7, email: 'camille@velmaro.test', role: 'customer', customer_role: null } as User;
const EMAIL = { email: 'Camille@velmaro.test ', acceptCgu: true, notificationNewsletter: true };
const INFORMATIONS = { firstname: 'Camille', password: 'Velmaro1!' } as RegisterStepsValues['informations'];

const register = (stepsValues: RegisterStepsValues) => ({ ...startRegistration(null, 0), stepsValues });

test.each<[string, RegisterStepsValues, Partial<User>, key: number, expected: object]>([
  [
    'the account of the typed e-mail address prefills the steps without an answer',
    { email: EMAIL, senderOrRider: { kind: undefined } },
    {},
    0,
    // One question stays open: neither the wizard nor the account has an answer.
    { email: EMAIL, senderOrRider: { kind: undefined }, customerOrPro: { kind: 'customer' } },
  ],
  [
    'once the account exists, the typed names stay and the password goes',
    { email: EMAIL, informations: INFORMATIONS },
    { firstname: 'C.' },
    0,
    { informations: { firstname: 'Camille', password: '' } },
  ],
  [
    'the role of a finished account replaces another one that was chosen in the wizard',
    { email: EMAIL, senderOrRider: { kind: 'rider' }, customerOrPro: { kind: 'pro' } },
    { customer_role: 'sender', sign_up_finished: true },
    0,
    { senderOrRider: { kind: 'sender' }, customerOrPro: { kind: 'customer' } },
  ],
  [
    'the account of another e-mail address replaces everything and resets the wizard',
    { email: { ...EMAIL, email: 'sophie@velmaro.test' }, informations: INFORMATIONS },
    { firstname: 'C.' },
    1,
    { email: { email: ACCOUNT.email }, informations: { firstname: 'C.', password: '' } },
  ],
])('%s', (_, typed, account, key, expected) => {
  const user = { ...ACCOUNT, ...account };
  const continued = continueRegistration(register(typed), user);
  expect(continued).toMatchObject({ userId: user.id, key, stepsValues: expected });
  // An account that changes, or a sign-out, leaves the registration as it is.
  expect(continueRegistration(continued, { ...user, firstname: 'Eda' })).toBe(continued);
  expect(continueRegistration(continued, null)).toBe(continued);
});
