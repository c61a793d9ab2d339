import { unwrap } from '@/api/unwrap';
import { applicationStore } from '@/core/applicationStore';
import { PublishRideType } from '@/core/store/publishingSlice';
import { getDraft } from '@/screens/publishing/drafts';
import { fillDraft, SOFA } from '@/testing/drafts';
import { navigation, openApp, preparePhone, press, type Step, take, waitASecond } from '@/testing/phone';
import { ARMCHAIR, BICYCLE, COMMODE_AND_TOM, PRAM } from '@/testing/seed';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { CurrentUserProfileRoutes } from '../routes';

const { network, blockEvents, control, signIn, signInElsewhere } = preparePhone();

const openConversation = (offer: typeof BICYCLE) => () => navigation.navigate('Conversation', offer);
const openAccount = (name: keyof CurrentUserProfileRoutes) => () =>
  navigation.navigate('ConnectedBottomTab', {
    screen: 'CurrentUserProfileStack',
    params: { screen: name, initial: false },
  });

/** For each action: the user, the screen, what the user presses or types, and the text that shows when it is done. */
const ACTIONS: [action: string, person: string, open: () => void, steps: Step[], result: string | RegExp][] =
  [
    [
      'a carrier proposes another price',
      'karim',
      openConversation(BICYCLE),
      ['Faire une offre', 'Envoyer ma proposition'],
      '40 €',
    ],
    ['an owner refuses a price', 'sophie', openConversation(BICYCLE), ['Refuser'], 'Faire une offre'],
    ['a carrier accepts a price', 'tom', openConversation(COMMODE_AND_TOM), ['Accepter'], 'Faire une offre'],
    [
      'a carrier withdraws',
      'karim',
      () => navigation.navigate('Ride', BICYCLE),
      ['Annuler ma proposition', 'Annuler ma proposition'],
      'Votre proposition a été annulée.',
    ],
    [
      'an owner agrees to a cancellation',
      'sophie',
      openConversation(PRAM),
      ["Confirmer l'annulation", 'Confirmer'],
      'Supprimée',
    ],
    [
      'a saved card is deleted',
      'paul',
      openAccount('BankDetails'),
      ['Supprimer la carte', 'Confirmer'],
      'Votre carte a bien été supprimée',
    ],
    [
      'a saved address is deleted',
      'sophie',
      openAccount('DeliveryPoints'),
      [/adresse/, 'Supprimer'],
      'Votre adresse a été supprimée',
    ],
    [
      'a password is changed',
      'karim',
      openAccount('EditPassword'),
      [
        ['Mot de passe actuel', 'Velmaro1!'],
        ['Nouveau mot de passe', 'Velmaro2!'],
        ['Confirmez le nouveau mot de passe', 'Velmaro2!'],
        'Modifier',
      ],
      'Votre mot de passe a bien été modifié.',
    ],
    [
      'a user saves their profile',
      'karim',
      openAccount('PersonalInformations'),
      ['Enregistrer'],
      'Vos informations ont bien été enregistrées.',
    ],
    [
      'a bank account gets another address',
      'karim',
      openAccount('BankDetails'),
      [['Adresse', '14 Rue du Moulin'], 'Enregistrer'],
      'Vos coordonnées bancaires ont bien été enregistrées.',
    ],
    [
      'a company declares its owners',
      'marc',
      openAccount('CompanyInfos'),
      ['Enregistrer', 'Oui, je confirme'],
      'Les informations de votre entreprise ont bien été enregistrées.',
    ],
    [
      'a sender becomes a carrier',
      'sophie',
      openAccount('CurrentUserProfile'),
      ['Passer en mode cotransporteur', 'Valider'],
      'Passer en mode expéditeur',
    ],
    [
      'money leaves for the bank',
      'karim',
      openAccount('Transactions'),
      ['Déclencher un virement'],
      'Transfert en cours',
    ],
    [
      'a wallet gets an account of its own',
      'karim',
      openAccount('RechargeWallet'),
      [/^Afficher l’IBAN/],
      /^BIC/,
    ],
    [
      'an owner writes to a carrier on the way',
      'sophie',
      () =>
        navigation.navigate('RideProposalsAndMatchingRoutes', { ...ARMCHAIR, initialTab: 'matchingRoutes' }),
      [/Karim/, ['Votre message', 'Bonjour Karim !'], 'Envoyer'],
      'Réserver',
    ],
  ];

/** Also finds hidden elements: while a pay-out runs, Testing Library treats its sheet as hidden. */
const ANYWHERE = { includeHiddenElements: true };

function loseFirstAnswer() {
  const loss = { hasHappened: false };
  network.carry = async (send, { method, path }) => {
    const answer = await send();
    if (loss.hasHappened || method === 'GET' || /search|push_token/.test(path)) return answer;
    loss.hasHappened = true;
    throw new TypeError('Network request failed');
  };
  return loss;
}

test.each(ACTIONS)(
  '%s: the result shows even if the answer is lost',
  async (_, person, open, steps, result) => {
    await signIn(person);
    openApp();
    await act(async () => open());
    const loss = loseFirstAnswer();
    await take(steps);
    await screen.findAllByText(result, ANYWHERE);
    // Wait for a late error message: a realtime event may show the result before the app has looked for it.
    await waitASecond();
    expect(loss.hasHappened).toBe(true);
    expect(screen.queryByText(/^(Une erreur|Echec)/, ANYWHERE)).toBeNull();
  },
);

test('a profile whose saving is answered without a user is saved', async () => {
  await signIn('karim');
  openApp();
  await act(async () => openAccount('PersonalInformations')());
  network.carry = async (send, { method }) => {
    const answer = await send();
    return method === 'PUT' ? new Response('{}') : answer;
  };
  await press('Enregistrer');
  await screen.findByText('Vos informations ont bien été enregistrées.');
});

test('without realtime events, accepting an outdated price is refused and shows the new price', async () => {
  blockEvents();
  await signIn('tom');
  openApp();
  await act(async () => openConversation(COMMODE_AND_TOM)());
  await screen.findByRole('button', { name: 'Accepter' });
  const owner = await signInElsewhere('sophie');
  await owner.rides.createRideOfferProposal({ ...COMMODE_AND_TOM, amount: 5000 });
  await press('Accepter');
  await screen.findByText('45 €');
});

test.each(['refused', 'answered by another'])(
  'a price whose answer was lost and that was %s since can be proposed again',
  async (fate) => {
    await signIn('karim');
    openApp();
    await act(async () => openConversation(BICYCLE)());
    let isOffline = false;
    network.carry = async (send, { method, path }) => {
      const answer = isOffline ? null : await send();
      isOffline ||= method === 'POST' && path.endsWith('/offer_proposals');
      if (isOffline || !answer) throw new TypeError('Network request failed');
      return answer;
    };
    await take(['Faire une offre', 'Envoyer ma proposition']);
    await screen.findByText(/^Une erreur/, ANYWHERE);
    network.carry = (send) => send();

    const { rides } = await signInElsewhere('sophie');
    const readPrices = async () => unwrap(await rides.getRideOfferProposals(BICYCLE));
    const readLatestId = async () => Math.max(...(await readPrices()).map(({ id }) => id));
    const offerProposalId = await readLatestId();
    await act<unknown>(() =>
      fate === 'refused'
        ? rides.rejectRideOfferProposal({ ...BICYCLE, offerProposalId })
        : rides.createRideOfferProposal({ ...BICYCLE, amount: 5200 }),
    );
    const earlierId = await readLatestId();
    await take(['Envoyer ma proposition']);
    await waitFor(async () => expect(await readLatestId()).toBeGreaterThan(earlierId));
  },
);

test('deleting the account signs the user out even if the answer is lost', async () => {
  await signIn('lea');
  openApp();
  await act(async () => openAccount('Infos')());
  loseFirstAnswer();
  await waitFor(() => fireEvent.press(screen.getByRole('link', { name: 'Supprimer mon compte' })));
  await take(['Supprimer mon compte']);
  await waitFor(() => expect(applicationStore.getState().secrets).toBeNull());
});

test('an account whose session has ended before its deletion keeps its drafts', async () => {
  await signIn('lea');
  fillDraft(SOFA);
  openApp();
  await act(async () => openAccount('Infos')());
  await waitFor(() => fireEvent.press(screen.getByRole('link', { name: 'Supprimer mon compte' })));
  await screen.findByRole('button', { name: 'Supprimer mon compte' });
  await control('DELETE', '/sessions', { email: 'lea@velmaro.test' });
  await take(['Supprimer mon compte']);
  await screen.findByText('Vous devez être connecté.');
  expect(getDraft(PublishRideType.Regular)?.steps).toEqual(SOFA);
});
