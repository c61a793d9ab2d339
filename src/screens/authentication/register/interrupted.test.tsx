import * as laterParts from '@/app/laterParts';
import { RootStack } from '@/app/root/RootStack';
import { applicationStore } from '@/core/applicationStore';
import { setLaterParts } from '@/core/loadLaterParts';
import { leaveAppAndReturn, openApp, preparePhone, press, restartApp, take } from '@/testing/phone';
import { screen, waitFor } from '@testing-library/react-native';

const { control } = preparePhone();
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
