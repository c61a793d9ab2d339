import { navigation, openApp, preparePhone, press, type } from '@/testing/phone';
import { act, screen } from '@testing-library/react-native';

const { signIn, signInElsewhere } = preparePhone();

const [FIRST_IBAN, SECOND_IBAN] = ['FR7630006000011234567890189', 'FR7610107001011234567890129'];
const ADDRESS = { address1: '3 rue du Port', postal_code: '14000', city: 'Caen' };

test('saving another bank account than the one that the server keeps shows an error', async () => {
  await signIn('lea');
  openApp();
  const params = { screen: 'BankDetails', initial: false } as const;
  await act(async () =>
    navigation.navigate('ConnectedBottomTab', { screen: 'CurrentUserProfileStack', params }),
  );
  await screen.findByLabelText('IBAN');

  const { profile } = await signInElsewhere('lea');
  await profile.editUser({ bank_account_owner: 'Léa Petit', bank_account_number: FIRST_IBAN, ...ADDRESS });
  await type('Titulaire du compte', 'L. Petit');
  await type('IBAN', SECOND_IBAN);
  await type('Adresse', '4 rue du Port');
  await type('Code postal', '14000');
  await type('Ville', 'Caen');
  await press('Enregistrer');
  await screen.findByText('Un autre compte bancaire était déjà enregistré. Il n’a pas été remplacé.');
  expect(screen.getByLabelText('IBAN')).toHaveDisplayValue('FR76 3000 6000 0112 3456 7890 189');
  expect(screen.getByLabelText('Titulaire du compte')).toHaveDisplayValue('Léa Petit');

  await press('Enregistrer');
  await screen.findByText('Vos coordonnées bancaires ont bien été enregistrées.');
});
