import { getTranslate } from '@/i18n/translate';
import { createRandomId } from '@/platform/random-id';
import type { PickedImage } from '@/platform/picked-images';
import { queryRide } from '@/queries/useRide';
import { navigation, openApp, preparePhone, press, restartApp, tryPress, tryType } from '@/testing/phone';
import { ARMCHAIR, BOOKS, MIRROR } from '@/testing/seed';
import { type Journey, walk } from '@/testing/walk';
import { act, screen, waitFor } from '@testing-library/react-native';
import * as picker from 'expo-image-picker';
import { readFileSync } from 'node:fs';
import { saveRide } from './edit/saveRide';
import { transformRideToRideStepsValues } from './edit/transformRideToRideStepsValues';

jest.mock('@/platform/kept-photos', () => ({
  keptPhotos: { keep: (photo: unknown) => photo, find: async (photo: unknown) => photo },
}));
// Send photos as `File` objects, as browsers do, because this test runs in Node.
jest.mock('@/platform/picked-images', () => ({ toFilePart: ({ file }: PickedImage) => file }));

const picture = readFileSync('assets/favicon.png');
jest.spyOn(picker, 'launchImageLibraryAsync').mockImplementation(async () => {
  const fileName = `${createRandomId()}.png`;
  const file = new File([picture], fileName, { type: 'image/png' });
  return { canceled: false, assets: [{ uri: fileName, fileName, file, width: 1, height: 1 }] };
});

const phone = preparePhone();

/** The stored values, by the labels of their fields. */
async function readRide() {
  const ride = await queryRide({ ...ARMCHAIR, t: getTranslate('commons') });
  const [armchair] = ride.ride_objects_attributes!;
  return {
    Quantité: String(armchair!.qty),
    Prix: String(ride.price! / 100),
    'Informations complémentaires': ride.rider_extra_information ?? '',
    photos: armchair!.photos.length,
  };
}

const getTop = () => navigation.getRootState()?.routes.at(-1)?.name;
const countPhotos = () => screen.queryAllByRole('button', { name: 'Photo ajoutée' }).length;

test('after random ways out of an edit, the ride has the values that its fields showed last', async () => {
  await phone.signIn('sophie');
  openApp();
  await waitFor(() => expect(getTop()).toBe('ConnectedBottomTab'));

  let seen = await readRide();
  let count = 1;
  const typeInto =
    (label: 'Quantité' | 'Prix' | 'Informations complémentaires', text: () => string) => async () => {
      count += 1;
      if (await tryType(label, text())) seen[label] = text();
    };
  const takePhotoOut = async () => {
    await tryPress('Photo ajoutée');
    const isOut = await tryPress('Supprimer cette image');
    if (isOut) seen.photos -= 1;
    return isOut;
  };

  const journey: Journey = {
    isNeverLate: true,
    async resume() {
      if (screen.queryByText('Annonce modifiée !')) return false;
      if (getTop() !== 'EditRideStack') {
        // Open the edit again and read the ride anew: leaving has dropped the unsaved changes.
        await act(async () => navigation.navigate('EditRideStack', ARMCHAIR));
        await waitFor(async () => {
          seen = await readRide();
        });
      }
      return true;
    },
    async goOn() {
      if (screen.queryByText(/Une erreur s'est produite/)) await tryPress('Retour');
      for (const name of ['Réessayer', 'Valider', 'Suivant']) if (await tryPress(name)) return;
    },
    deeds: {
      'type the quantity': typeInto('Quantité', () => String(count)),
      'type the price': typeInto('Prix', () => String(60 + count)),
      'type what to know': typeInto('Informations complémentaires', () => `Code ${count}`),
      'take a photo out': takePhotoOut,
      'exchange a photo': async () => {
        if (!(await takePhotoOut())) return;
        await press('Ajouter une photo');
        await press('Choisir depuis ma galerie');
        seen.photos += 1;
        await waitFor(() => expect(countPhotos()).toBe(seen.photos));
      },
      restart: restartApp,
      stepper: async () => void ((await tryPress('Colis')) || (await tryPress('Trajet'))),
    },
    check() {
      for (const [label, text] of Object.entries(seen)) {
        const field = screen.queryByLabelText(label);
        if (field) expect(field).toHaveDisplayValue(String(text));
      }
      if (screen.queryByLabelText('Quantité')) expect(countPhotos()).toBe(seen.photos);
    },
  };
  await walk(phone, journey);
  expect(await readRide()).toEqual(seen);
});

const t = getTranslate('commons');

/** Opens an edit that changes nothing but removes the photos if asked to. Returns its save button. */
async function openEdit(rideId: number, { keepsPhotos }: { keepsPhotos: boolean }) {
  await phone.signIn('sophie');
  const ride = await queryRide({ rideId, t });
  const { package: content, ...values } = transformRideToRideStepsValues(ride);
  const objects = content!.objects.map((object) => ({ ...object, ...(!keepsPhotos && { images: [] }) }));
  return () => saveRide({ saved: { ride, photoIds: {} }, values: { ...values, package: { objects } }, t });
}

test('a ride that was refused for its photos goes online again without them', async () => {
  const save = await openEdit(1006, { keepsPhotos: false });
  await save();
  expect(await queryRide({ ...MIRROR, t })).toMatchObject({ state: 'published' });
});

test('saving a ride that another device has deleted fails', async () => {
  const save = await openEdit(1005, { keepsPhotos: true });
  const { rides } = await phone.signInElsewhere('sophie');
  await rides.deleteRide(BOOKS);
  await expect(save()).rejects.toThrow("Cette action n'est plus possible.");
});
