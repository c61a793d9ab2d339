import { getTranslate } from '@/i18n/translate';
import { queryPaginatedCurrentUserRides } from '@/queries/paged/useInfiniteCurrentUserRides';
import { fillDraft, SOFA } from '@/testing/drafts';
import { navigation, openApp, preparePhone, restartApp, tryPress, tryType } from '@/testing/phone';
import { type Journey, walk } from '@/testing/walk';
import { act, screen } from '@testing-library/react-native';

const phone = preparePhone();

const readRides = async () =>
  (await queryPaginatedCurrentUserRides({ page: 1, t: getTranslate('commons') })).rides;

test('after random ways out of the wizard, exactly one ride is online, with the typed values', async () => {
  await phone.signIn('sophie');
  const earlierIds = (await readRides()).map(({ id }) => id);
  fillDraft(SOFA);

  openApp();
  /** The expected texts of the fields, by label. */
  const typed: Record<string, string> = { Quantité: '1' };
  let count = 1;
  const typeInto = (label: string, getText: (number: number) => string) => async () => {
    count += 1;
    if (await tryType(label, getText(count))) typed[label] = getText(count);
  };
  const goTo = (tab: 'UserRelatedRides' | 'PublishRegularRideStack') =>
    act(async () => navigation.navigate('ConnectedBottomTab', { screen: tab } as never));

  const journey: Journey = {
    isNeverLate: true,
    async resume() {
      await goTo('PublishRegularRideStack');
      return !screen.queryByText('Annonce en ligne !');
    },
    async goOn() {
      if (screen.queryByText(/Une erreur s'est produite/)) await tryPress('Retour');
      for (const name of ['Reprendre mon annonce', 'Réessayer', 'Valider', 'Suivant'])
        if (await tryPress(name)) return;
    },
    deeds: {
      'type the quantity': typeInto('Quantité', String),
      'type the price': typeInto('Prix', (number) => String(500 + number)),
      'type what to know': typeInto('Informations complémentaires', (number) => `Code ${number}`),
      stepper: async () => void ((await tryPress('Colis')) || (await tryPress('Trajet'))),
      tab: () => goTo('UserRelatedRides'),
      restart: restartApp,
    },
    check() {
      for (const [label, text] of Object.entries(typed)) {
        const field = screen.queryAllByLabelText(label).at(-1);
        if (field) expect(field).toHaveDisplayValue(text);
      }
    },
  };
  await walk(phone, journey);

  const rides = (await readRides()).filter(({ id }) => !earlierIds.includes(id));
  expect(rides).toMatchObject([
    {
      title: `${typed.Quantité} Canapé`,
      ...(typed.Prix && { price: Number(typed.Prix) * 100 }),
      ...(typed['Informations complémentaires'] && {
        rider_extra_information: typed['Informations complémentaires'],
      }),
    },
  ]);
});
