import { PublishRideType } from '@/core/store/publishingSlice';
import { getTranslate } from '@/i18n/translate';
import { queryPaginatedCurrentUserRides } from '@/queries/paged/useInfiniteCurrentUserRides';
import { queryClient } from '@/queries/queryClient';
import { fillDraft, MOVE, SOFA } from '@/testing/drafts';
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
import { act, screen, waitFor } from '@testing-library/react-native';
import { getDraft } from './drafts';
import { transformRideStepsValuesToEstimateRidePayload } from './payload/estimateRidePayload';
import { queryEstimateRide, USE_ESTIMATE_RIDE_QUERY_KEY } from './useEstimateRide';

const phone = preparePhone();

async function openWizard() {
  await act(async () =>
    navigation.navigate('ConnectedBottomTab', { screen: 'PublishRegularRideStack' } as never),
  );
  await press('Reprendre mon annonce');
}

/** Goes through the steps until the text shows. Leaves each step by the first of these buttons that the step has. */
const goOnTo = (text: string | RegExp, ...buttons: string[]) =>
  waitFor(async () => {
    if (screen.queryAllByText(text).length > 0) return;
    for (const button of buttons) if (await tryPress(button)) break;
    throw new Error(`"${String(text)}" is not there yet.`);
  });
const publish = () => goOnTo('Annonce en ligne !', 'Valider', 'Suivant');

const t = getTranslate('commons');
const readNewestRide = async () => (await queryPaginatedCurrentUserRides({ page: 1, t })).rides[0]!;
const readDraft = () => getDraft(PublishRideType.Regular)?.steps;

test.each(['Véhicule', "Tous types d'objets"])(
  'a published ride (%s) leaves no draft behind',
  async (kind) => {
    await phone.signIn('sophie');
    fillDraft({ ...SOFA, kind: { kind: 'vehicle' } });
    openApp();
    await openWizard();
    await goOnTo(kind, 'Retour');
    await press(kind, 'radio');
    await publish();
    await press('Voir mon annonce');
    await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('Ride'));
    await act(async () => {});
    expect(readDraft()).toBeUndefined();
  },
);

/** Chooses "Standard" for a move, and fills in the last step. */
async function chooseFormula() {
  await phone.signIn('sophie');
  fillDraft(MOVE);
  openApp();
  await openWizard();
  await goOnTo('Standard', 'Suivant');
  await press(/^Standard/, 'radio');
  await goOnTo('Photos', 'Suivant');
  await type('Informations complémentaires', 'Piano');
  await waitFor(() => expect(readDraft()?.relocationValidation?.complementaryInfos).toBe('Piano'));
}

test('a move whose volume changes before the app ends goes online at the price of the new volume', async () => {
  await chooseFormula();
  await goOnTo(/^Volume à déménager/, 'Retour');
  await type(/^Volume à déménager/, '90');
  await waitFor(() => expect(readDraft()?.relocationVolume?.volume).toBe(90));
  await restartApp();
  await openWizard();
  await publish();

  const payload = transformRideStepsValuesToEstimateRidePayload(readDraft());
  const { result } = await queryEstimateRide({ payload, t });
  expect(await readNewestRide()).toMatchObject({ volume: 90, price: result.standard });
});

test('a move goes online at the price that its owner saw, although a refetch has brought another estimate', async () => {
  await chooseFormula();
  const chosenPrice = readDraft()?.relocationFormula?.priceFormula?.price;
  phone.network.carry = async (send, { path }) =>
    path.endsWith('/estimate') ? Response.json({ result: { standard: 900_000 } }) : send();
  const estimates = queryClient.getQueryCache().findAll({ queryKey: [USE_ESTIMATE_RIDE_QUERY_KEY] });
  await leaveAppAndReturn();
  await waitFor(() => expect(estimates.at(-1)?.state.data).toEqual({ result: { standard: 900_000 } }));

  // Go back to an earlier step: the steps in between save their values when they close.
  await press('Contenus');
  await restartApp();
  await openWizard();
  await publish();
  expect(await readNewestRide()).toMatchObject({ price: chosenPrice });
});
