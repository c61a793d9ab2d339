import {
  leaveAppAndReturn,
  navigation,
  openApp,
  preparePhone,
  press,
  restartApp,
  type,
} from '@/testing/phone';
import { act, screen, waitFor } from '@testing-library/react-native';
import { BOOKCASE } from '@/testing/seed';
import type { CurrentUserProfileRoutes } from '../routes';

const phone = preparePhone();

const openAccount = (name: keyof CurrentUserProfileRoutes) =>
  act(async () =>
    navigation.navigate('ConnectedBottomTab', {
      screen: 'CurrentUserProfileStack',
      params: { screen: name, initial: false },
    }),
  );
const expectField = (label: string, value: string) =>
  waitFor(() => expect(screen.getAllByLabelText(label).at(-1)).toHaveDisplayValue(value));

test.each<[screen: keyof CurrentUserProfileRoutes, person: string, field: string, value: string]>([
  ['BankDetails', 'sophie', 'IBAN', 'FR76 3000 6000 0112 3456 7890 189'],
  ['PersonalInformations', 'lea', 'Prénom', 'Léa-Marie'],
  ['CompanyInfos', 'marc', 'Ville de naissance', 'Castres'],
])(
  '%s: what was typed survives the end of the app, until the user leaves the form',
  async (name, person, field, value) => {
    await phone.signIn(person);
    openApp();
    await openAccount(name);
    await type(field, value);
    await leaveAppAndReturn();
    await restartApp();
    await openAccount(name);
    await expectField(field, value);

    await press('Retour');
    await openAccount(name);
    await waitFor(() => expect(screen.getAllByLabelText(field).at(-1)).not.toHaveDisplayValue(value));
  },
);

test('Android ends the app while the owner looks up a contact for a booking: the typed ones are still there', async () => {
  await phone.signIn('manon');
  openApp();
  const openContacts = async () => {
    await act(async () => navigation.navigate('BookRideStack', BOOKCASE));
    await press('Suivant');
    await screen.findAllByLabelText('Informations complémentaires');
  };
  await openContacts();
  await type('Informations complémentaires', 'Sonner chez Paul');
  await leaveAppAndReturn();
  await restartApp();
  await openContacts();
  await expectField('Informations complémentaires', 'Sonner chez Paul');
});
