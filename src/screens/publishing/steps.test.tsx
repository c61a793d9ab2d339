import { applicationStore } from '@/core/applicationStore';
import { getTranslate } from '@/i18n/translate';
import { queryRide } from '@/queries/useRide';
import { signOut } from '@/session/signOut';
import { deviceFiles } from '@/testing/deviceFiles';
import { fillDraft, SOFA } from '@/testing/drafts';
import {
  leaveAppAndReturn,
  navigation,
  openApp,
  preparePhone,
  press,
  restartApp,
  tryPress,
  type,
} from '@/testing/phone';
import { BOOKS, MOVE_BY_VOLUME } from '@/testing/seed';
import { act, screen, waitFor } from '@testing-library/react-native';
import * as picker from 'expo-image-picker';

jest.mock('expo-file-system', () => require('@/testing/deviceFiles'));
jest.mock('@/platform/kept-photos', () => {
  const find = async (photo: picker.ImagePickerAsset) => (photo.uri === 'broken.jpeg' ? undefined : photo);
  return { keptPhotos: { keep: (photo: unknown) => photo, find, dropOthers: async () => {} } };
});
jest
  .spyOn(picker, 'launchImageLibraryAsync')
  .mockResolvedValue({ canceled: false, assets: [{ uri: 'broken.jpeg', width: 1, height: 1 }] });

const phone = preparePhone();

/** Presses the button again and again until `find` returns something. */
const goOnTo = async <Found,>(button: string, find: () => Found) =>
  waitFor(async () => {
    const found = find();
    if (found) return found;
    await tryPress(button);
    throw new Error('Not there yet.');
  });

async function openDraft() {
  await phone.signIn('sophie');
  fillDraft(SOFA);
  openApp();
  await openWizard();
}

async function openWizard() {
  await act(async () =>
    navigation.navigate('ConnectedBottomTab', { screen: 'PublishRegularRideStack' } as never),
  );
  await press('Reprendre mon annonce');
}

test('a photo that cannot be read shows a message', async () => {
  await openDraft();
  await goOnTo('Retour', () => screen.queryByLabelText('Quantité'));
  await press('Ajouter une photo');
  await press('Choisir depuis ma galerie');
  expect(
    await screen.findByText(/^Une erreur est survenue lors de l'ajout d'une ou plusieurs images/),
  ).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Photo ajoutée' })).toBeNull();
});

test('a photo is in its step although Android ended the app while the camera was open', async () => {
  await openDraft();
  await goOnTo('Retour', () => screen.queryByLabelText('Quantité'));
  await press('Ajouter une photo');
  jest.spyOn(picker, 'requestCameraPermissionsAsync').mockResolvedValueOnce({ granted: true } as never);
  jest.spyOn(picker, 'launchCameraAsync').mockReturnValueOnce(new Promise(() => {}));
  await press('Prendre une nouvelle photo');
  deviceFiles.set('file:///cache/ImagePicker/sofa.jpeg', { size: 1, modificationTime: Date.now() });
  await restartApp();
  await openWizard();
  await goOnTo('Retour', () => screen.queryByLabelText('Quantité'));
  expect(await screen.findByRole('button', { name: 'Photo ajoutée' })).toBeVisible();
});

test('typed text is in the draft when its user signs in again after the session has ended', async () => {
  await openDraft();
  await goOnTo('Suivant', () => screen.queryByLabelText('Prix'));
  await type('Informations complémentaires', 'Sonnez deux fois');
  await waitFor(() => expect(JSON.stringify(applicationStore.getState().drafts)).toContain('Sonnez'));
  await act(signOut);
  screen.unmount();

  await phone.signIn('sophie');
  openApp();
  await openWizard();
  expect(await screen.findByLabelText('Informations complémentaires')).toHaveDisplayValue('Sonnez deux fois');
});

test('the prefilled budget follows the estimate until the sender types a price', async () => {
  await openDraft();
  const getBudget = async () => {
    const field = await goOnTo('Suivant', () => screen.queryByLabelText('Prix'));
    return Number(field.props.value);
  };
  const changeLength = async (length: string) => {
    await goOnTo('Retour', () => screen.queryByLabelText('Longueur (cm)'));
    await type('Longueur (cm)', length);
  };

  const firstBudget = await getBudget();
  await changeLength('400');
  const secondBudget = await getBudget();
  expect(secondBudget).toBeGreaterThan(firstBudget);
  await type('Prix', '61');
  await changeLength('300');
  expect(await getBudget()).toBe(61);
});

test('the message of a failed estimate stays while the app refetches the estimate', async () => {
  let carryEstimate = async () => Response.json({ error: 'Pas maintenant.' }, { status: 422 });
  phone.network.carry = (send, { path }) => (path.endsWith('/estimate') ? carryEstimate() : send());
  await openDraft();
  await goOnTo('Suivant', () => screen.queryByText('Pas maintenant.'));

  const refetch = jest.fn(() => new Promise<Response>(() => {}));
  carryEstimate = refetch;
  await leaveAppAndReturn();
  await waitFor(() => expect(refetch).toHaveBeenCalled());
  expect(screen.getByText('Pas maintenant.')).toBeVisible();
});

test('publishing after the days have passed leads back to the days', async () => {
  await openDraft();
  await goOnTo('Suivant', () => screen.queryByLabelText('Prix'));
  const pickupDatesRange = { start: '2020-01-15', end: '2020-01-16' };
  await act(async () => fillDraft({ route: { ...SOFA.route!, pickupDatesRange } }));
  await goOnTo('Valider', () => screen.queryByText('Doit être dans le futur'));
  expect(screen.getByText('Quand la livraison doit-elle être effectuée ?')).toBeVisible();
});

test('the price of an edited ride may stay below the estimate until its content changes', async () => {
  phone.network.carry = async (send, { path }) =>
    path.endsWith('/estimate') ? Response.json({ result: { standard: 900_000 } }) : send();
  await phone.signIn('sophie');
  openApp();
  await act(async () => navigation.navigate('EditRideStack', BOOKS));
  await goOnTo('Suivant', () => screen.queryByLabelText('Prix'));
  expect(screen.getByRole('button', { name: 'Valider' })).toBeEnabled();

  await goOnTo('Retour', () => screen.queryByLabelText('Longueur (cm)'));
  await type('Longueur (cm)', '200');
  await goOnTo('Suivant', () => screen.queryByLabelText('Prix'));
  expect(screen.getByText(/^Votre prix est trop bas/)).toBeVisible();
  expect(screen.getByRole('button', { name: 'Valider' })).toBeDisabled();
});

test('an edited move with another volume takes the new price of its formula', async () => {
  await phone.signIn('etienne');
  openApp();
  await act(async () => navigation.navigate('EditRideStack', MOVE_BY_VOLUME));
  await type(/^Volume à déménager/, '90');
  await goOnTo('Suivant', () => screen.queryByRole('radio', { name: /^Économique/ }));

  const getPrice = (formula: object) => {
    const card = screen.getByRole('radio', formula);
    return Number(/([\d.]+)€$/.exec(card.props['aria-label'] ?? card.props.accessibilityLabel)![1]);
  };
  const chosenPrice = await waitFor(() => getPrice({ checked: true }));
  const prices = [/^Économique/, /^Standard/, /^Tout inclus/].map((name) => getPrice({ name }));
  expect(prices).toContain(chosenPrice);
  expect(prices).toEqual(prices.toSorted((first, second) => first - second));

  await goOnTo('Suivant', () => screen.queryByRole('button', { name: 'Valider' }));
  await goOnTo('Valider', () => screen.queryByText('Annonce modifiée !'));
  const ride = await queryRide({ ...MOVE_BY_VOLUME, t: getTranslate('commons') });
  expect(ride.price).toBe(chosenPrice * 100);
});
