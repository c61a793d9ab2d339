import { unwrap } from '@/api/unwrap';
import { navigation, openApp, preparePhone, press, type } from '@/testing/phone';
import { act, fireEvent, screen } from '@testing-library/react-native';

const mockPicker = { next: '' };
jest.mock('@/platform/picked-documents', () => ({
  pickDocument: async () => ({ name: mockPicker.next, uri: `file:///${mockPicker.next}`, size: 5000 }),
  // Return a `File`, which the `fetch` of Node can send, unlike the `{ uri, name, type }` records of React Native.
  prepareDocumentForUpload: ({ name }: { name: string }) => new File(['%PDF-1.4'], name),
}));

const { network, signIn, signInElsewhere } = preparePhone();

async function chooseInsurance(name: string) {
  mockPicker.next = name;
  const [, , insurance] = await screen.findAllByRole('button', { name: 'Sélectionner un document' });
  await act(async () => void fireEvent.press(insurance!));
  await press('Sélectionner un document');
  expect(await screen.findByText(name)).toBeVisible();
}

async function openDocuments() {
  await signIn('delphine');
  openApp();
  const params = { screen: 'LegalDocuments', initial: false } as const;
  await act(async () =>
    navigation.navigate('ConnectedBottomTab', { screen: 'CurrentUserProfileStack', params }),
  );
  await screen.findByText('Documents professionnels');
  const { authentication, profile } = await signInElsewhere('delphine');
  return { profile, readUser: async () => unwrap(await authentication.validateToken()).data };
}

test('a document chosen after a lost answer is uploaded, and an untouched SIRET is not sent', async () => {
  const { profile, readUser } = await openDocuments();
  await chooseInsurance('old.pdf');
  await profile.editCompany({ companyId: 5, company: { siret: '43456789000099' } });
  const { documents } = await readUser();

  let isOffline = false;
  network.carry = async (send, { method, path }) => {
    const answer = isOffline ? undefined : await send();
    if (method === 'POST' && path.endsWith('/documents')) isOffline = true;
    if (isOffline) throw new TypeError('Network request failed');
    return answer!;
  };
  await press('Enregistrer');
  await screen.findByText(/^Une erreur/);
  network.carry = (send) => send();

  await press(/old.pdf/);
  await chooseInsurance('new.pdf');
  await press('Enregistrer');
  await screen.findByText('Vos documents ont bien été enregistrés.');
  const user = await readUser();
  expect(user.documents).toHaveLength(documents!.length + 2);
  expect(user.company?.siret).toBe('43456789000099');
});

test('a SIRET that is changed back after a failed upload is saved', async () => {
  const { readUser } = await openDocuments();
  const { siret } = (await readUser()).company!;
  await chooseInsurance('insurance.pdf');
  await type('SIRET', '43456789000099');
  network.carry = async (send, { path }) =>
    path.endsWith('/documents') ? Response.json({}, { status: 500 }) : send();
  await press('Enregistrer');
  await screen.findByText(/^Une erreur/);
  network.carry = (send) => send();

  await type('SIRET', siret!);
  await press('Enregistrer');
  await screen.findByText('Vos documents ont bien été enregistrés.');
  expect((await readUser()).company!.siret).toBe(siret);
});
