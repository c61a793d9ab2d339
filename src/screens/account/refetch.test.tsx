import type { UserChanges } from '@/api/records/user';
import { unwrap } from '@/api/unwrap';
import type { CurrentUserProfileRoutes } from '@/app/routes';
import { queryClient } from '@/queries/queryClient';
import { leaveAppAndReturn, navigation, openApp, preparePhone, press, type } from '@/testing/phone';
import { act, screen, waitFor } from '@testing-library/react-native';

const { network, control, signIn, signInElsewhere } = preparePhone();

async function openAccount(person: string, name: keyof CurrentUserProfileRoutes, field: string) {
  await signIn(person);
  openApp();
  await act(async () =>
    navigation.navigate('ConnectedBottomTab', {
      screen: 'CurrentUserProfileStack',
      params: { screen: name, initial: false },
    }),
  );
  await screen.findAllByText(field);
}

test('a typed name gives way to the saved one when a validated document locks the field', async () => {
  await openAccount('justine', 'PersonalInformations', 'Prénom');
  await type('Prénom', 'Justina');
  const { authentication } = await signInElsewhere('justine');
  const { data } = unwrap(await authentication.validateToken());
  await control('PATCH', `/documents/${data.documents![0]!.id}`, { state: 'succeeded' });
  await press('Enregistrer');
  await screen.findByText(/Si le problème persiste/);
  expect(screen.getByLabelText('Prénom')).toHaveDisplayValue('Justine');
});

test('typed owners give way to the saved ones when another device submits the declaration', async () => {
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
])(
  '%s: untouched fields show what another device has saved, typed ones keep their text',
  async (name, changed, left, elsewhere) => {
    await openAccount('lea', name, changed);
    await type(changed, 'Perret');
    const { profile } = await signInElsewhere('lea');
    await profile.editUser(elsewhere);
    await act(() => queryClient.invalidateQueries());
    await waitFor(() => expect(screen.getByLabelText(left)).toHaveDisplayValue('Lola'));
    expect(screen.getByLabelText(changed)).toHaveDisplayValue('Perret');
  },
);

test('saving the company keeps owners that another device has added or edited', async () => {
  await openAccount('delphine', 'CompanyInfos', 'Prénom');
  await type('Prénom', 'Berthe');
  const { profile } = await signInElsewhere('delphine');
  const readOwners = async () => unwrap(await profile.getUbos(5));
  const [first, second] = await readOwners();
  const { id: uboId, ubo_declaration: declaration, ...fields } = first!;
  await profile.editUbo({ companyId: 5, uboId, ubo: { ...fields, address1: '9 rue Neuve' } });
  await profile.addUbo({ companyId: 5, ubo: { ...fields, firstname: 'Ada' } });

  await leaveAppAndReturn();
  await waitFor(() => expect(screen.getAllByLabelText('Prénom')).toHaveLength(3));
  await press('Enregistrer');
  await press('Oui, je confirme');
  await screen.findByText('Les informations de votre entreprise ont bien été enregistrées.');
  expect((await readOwners()).map(({ firstname, address1 }) => [firstname, address1])).toEqual([
    [first!.firstname, '9 rue Neuve'],
    ['Berthe', second!.address1],
    ['Ada', first!.address1],
  ]);
});

test('if a save fails halfway and the refetch fails too, the next save undoes what the user has changed back', async () => {
  await openAccount('delphine', 'CompanyInfos', 'Prénom');
  await type('Prénom', 'Berthe');
  let isDown = false;
  network.carry = async (send, { method }) => {
    if (isDown) return Response.json({ error: 'Indisponible' }, { status: 400 });
    isDown = method === 'PUT';
    return send();
  };
  await press('Enregistrer');
  await press('Oui, je confirme');
  await screen.findByText('Indisponible');

  network.carry = (send) => send();
  await type('Prénom', 'Brigitte');
  await press('Enregistrer');
  await press('Oui, je confirme');
  await screen.findByText('Les informations de votre entreprise ont bien été enregistrées.');
  const { profile } = await signInElsewhere('delphine');
  expect(unwrap(await profile.getUbos(5)).at(-1)!.firstname).toBe('Brigitte');
});

test.each<[keyof CurrentUserProfileRoutes, person: string, failingPath: string, shown: string]>([
  ['BankDetails', 'lea', '/credit_cards', 'IBAN'],
  ['Infos', 'delphine', '/ubos', 'Mot de passe'],
  ['CurrentUserProfile', 'lea', '/summary', 'Notifications'],
  ['DeliveryPoints', 'lea', '/delivery_points', 'Indisponible'],
])('%s stays on screen while a failed query is refetched', async (name, person, failingPath, shown) => {
  let answer = async () => Response.json({ error: 'Indisponible' }, { status: 400 });
  network.carry = (send, { path }) => (path.endsWith(failingPath) ? answer() : send());
  await openAccount(person, name, shown);
  await screen.findByText('Indisponible');
  if (name === 'BankDetails') await type('IBAN', 'FR76 3000');
  const refetch = jest.fn(() => new Promise<Response>(() => {}));
  answer = refetch;
  await leaveAppAndReturn();
  await waitFor(() => expect(refetch).toHaveBeenCalled());
  expect(screen.getByText(shown)).toBeVisible();
  expect(screen.getByText('Indisponible')).toBeVisible();
  if (name === 'BankDetails') expect(screen.getByLabelText('IBAN')).toHaveDisplayValue('FR76 3000');
});
