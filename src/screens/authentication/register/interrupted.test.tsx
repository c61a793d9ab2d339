import * as laterParts from '@/app/laterParts';
import { RootStack } from '@/app/root/RootStack';
import { applicationStore } from '@/core/applicationStore';
import { setLaterParts } from '@/core/loadLaterParts';
import { signOut } from '@/session/signOut';
import { leaveAppAndReturn, openApp, preparePhone, press, restartApp, take, type } from '@/testing/phone';
import { act, screen, waitFor } from '@testing-library/react-native';

const { network, control, signIn } = preparePhone();
beforeAll(() => setLaterParts(async () => laterParts));

const EMAIL = 'camille.durand@velmaro.test';
const PASSWORDS: [string, string][] = [
  ['Mot de passe', 'Velmaro1!'],
  ['Confirmation de mot de passe', 'Velmaro1!'],
];
const REGISTER = 'Pas de compte? Inscrivez-vous';

/** The user opens another app, and Android ends this one. */
async function loseApp() {
  await leaveAppAndReturn();
  await restartApp(<RootStack />);
}
const expectField = (label: string, value: string) =>
  waitFor(() => expect(screen.getAllByLabelText(label).at(-1)!.props.value).toBe(value));

test('Android ends the app at each step of a registration, and only passwords are typed again', async () => {
  openApp(<RootStack />);
  await take([REGISTER, ['Adresse e-mail', EMAIL]]);
  await press(/J'accepte les/, 'checkbox');
  await loseApp();
  await press(REGISTER);
  await expectField('Adresse e-mail', EMAIL);
  await press("Je m'inscris");
  await press(/Transporteur/, 'radio');
  await press('Suivant');
  await press('Particulier', 'radio');
  await press('Suivant');
  await press('Madame', 'radio');
  await take([['Prénom', 'Camille'], ['Nom', 'Durand'], ['Date de naissance', '10/05/1990'], ...PASSWORDS]);
  await loseApp();
  expect(JSON.stringify(applicationStore.getState())).not.toContain('Velmaro1!');

  await take([REGISTER, "Je m'inscris", 'Suivant', 'Suivant']);
  await expectField('Prénom', 'Camille');
  await take([...PASSWORDS, 'Suivant', ['Numéro de téléphone', '0612349999'], 'Suivant']);
  await screen.findByLabelText('Code de vérification');

  // The user reads the code in the phone's own app.
  await loseApp();
  const { code } = (await control('GET', `/sms?email=${EMAIL}`)) as { code: string };
  await take([['Code de vérification', code], 'Valider']);
  await screen.findByText('Recherchez des annonces');
  expect(applicationStore.getState().registration).toBeNull();
});

test('after signing out of an unfinished account, the registration shows nothing of it to the next user', async () => {
  await signIn('sophie');
  applicationStore.setState(({ profile }) => ({ profile: { ...profile!, phone_verified: false } }));
  network.carry = () => new Promise(() => {});
  openApp(<RootStack />);
  await type('Numéro de téléphone', '0612349999');
  await leaveAppAndReturn();
  expect(applicationStore.getState().registration).toMatchObject({ informations: { firstname: 'Sophie' } });
  await act(() => signOut());
  await press(REGISTER);
  await expectField('Adresse e-mail', '');
});
