import { navigation, openApp, preparePhone, press, type } from '../../../sandbox/phone';
import type { UserChanges } from '@/api/records/user';
import { unwrap } from '@/api/unwrap';
import type { CurrentUserProfileRoutes } from '@/app/routes';
import { applicationStore } from '@/core/applicationStore';
import { queryClient } from '@/queries/queryClient';
import { act, configure, screen, waitFor } from '@testing-library/react-native';

configure({ asyncUtilTimeout: 20_000 });
jest.spyOn(console, 'error').mockImplementation(() => {});

const { control, signIn, signInElsewhere } = preparePhone();

async function openAccount(person: string, name: keyof CurrentUserProfileRoutes, field: string) {
  applicationStore.setState({ profile: null });
  await signIn(person);
  openApp();
  await act(async () =>
    navigation.navigate('ConnectedBottomTab', {
      screen: 'CurrentUserProfileStack',
      params: { screen: name, initial: false },
    }),
  );
  await screen.findAllByLabelText(field);
}

test('a name that has been proved meanwhile is shown as it was proved', async () => {
  await openAccount('justine', 'PersonalInformations', 'Prénom');
  await type('Prénom', 'Justina');
  const { authentication } = await signInElsewhere('justine');
  const { data } = unwrap(await authentication.validateToken());
  await control('PATCH', `/documents/${data.documents[0]!.id}`, { state: 'succeeded' });
  await press('Enregistrer');
  await screen.findByText(/Si le problème persiste/);
  expect(screen.getByLabelText('Prénom')).toHaveDisplayValue('Justine');
});

test('owners who have been declared elsewhere are shown as they were declared', async () => {
  await openAccount('delphine', 'CompanyInfos', 'Prénom');
  await type('Prénom', 'Berthe');
  const { profile } = await signInElsewhere('delphine');
  await profile.submitUboDeclaration({ companyId: 5, uboDeclarationId: 5 });
  await act(() => queryClient.invalidateQueries());
  await waitFor(() => expect(screen.getAllByLabelText('Prénom').at(-1)).toHaveDisplayValue('Brigitte'));
});

test.each<[keyof CurrentUserProfileRoutes, changed: string, left: string, elsewhere: UserChanges]>([
  ['PersonalInformations', 'Nom', 'Prénom', { firstname: 'Lola', lastname: 'Petite' }],
  ['BankDetails', 'Adresse', 'Ville', { address1: '9 rue Neuve', city: 'Lola' }],
])('%s: what another device has changed stays where nobody types', async (name, changed, left, elsewhere) => {
  await openAccount('lea', name, changed);
  await type(changed, 'Perret');
  const { profile } = await signInElsewhere('lea');
  await profile.editUser(elsewhere);
  await act(() => queryClient.invalidateQueries());
  await waitFor(() => expect(screen.getByLabelText(left)).toHaveDisplayValue('Lola'));
  expect(screen.getByLabelText(changed)).toHaveDisplayValue('Perret');
});
