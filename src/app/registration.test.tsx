import { queryClient } from '@/queries/queryClient';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Application } from './Application';
// Import most of the app here: compiling it during the test would exceed the time-out.
import './laterParts';
import { start } from './start';

afterAll(() => queryClient.clear());

const CAMILLE = {
  id: 1,
  email: 'camille@velmaro.test',
  provider: 'email',
  role: 'customer',
  customer_role: 'sender',
  sign_up_finished: true,
};

/** Previous steps stay mounted below the current one, so press the last match. */
const press = async (text: string) => {
  const targets = await screen.findAllByText(text);
  await act(async () => void fireEvent.press(targets.at(-1)!));
};
const type = async (label: string, text: string) => {
  const fields = await screen.findAllByLabelText(label);
  await act(async () => void fireEvent.changeText(fields.at(-1)!, text));
};

test("a visitor registers with the phones' files, although the answer to the code is lost", async () => {
  const headers = new Headers({ 'access-token': 'a', client: 'c', expiry: '9', uid: 'u' });
  let phone_verified = false;
  const json = async () => ({ success: true, data: { ...CAMILLE, phone_verified } });
  global.fetch = jest.fn(async (url, options) => {
    if (options?.method === 'POST' && String(url).endsWith('/checkers/phone')) {
      phone_verified = true;
      throw new TypeError('Network request failed');
    }
    return { ok: true, status: 200, url: '', headers, json } as Response;
  });

  start();
  render(<Application />);
  await press('Pas de compte? Inscrivez-vous');
  await screen.findByText("Je m'inscris");
  await type('Adresse e-mail', CAMILLE.email);
  await act(async () => void fireEvent.press(screen.getByRole('checkbox', { name: /J'accepte les/ })));
  await press("Je m'inscris");
  await press('Expéditeur ou destinataire');
  await press('Suivant');
  await press('Particulier');
  await press('Suivant');

  await press('Madame');
  await type('Prénom', 'Camille');
  await type('Nom', 'Durand');
  await type('Date de naissance', '10/05/1990');
  await type('Mot de passe', 'Velmaro1!');
  await type('Confirmation de mot de passe', 'Velmaro1!');
  await press('Suivant');
  await type('Numéro de téléphone', '0612345678');
  await press('Suivant');
  await type('Code de vérification', '123456');
  await press('Valider');
  expect(await screen.findByText('Déposez votre annonce')).toBeVisible();
});
