import { writeTransaction } from '../../rules/wallet';
import { tellBooking } from './bookings';
import type { CaseGroup } from './case';

const [GILLES, ODILE, NOA] = [61, 62, 63];

export const ACCOUNTS: CaseGroup = {
  title: 'Comptes',
  people: [
    { id: GILLES, firstname: 'Gilles', lastname: 'Payet', gender: 'M', customer_role: 'sender' },
    { id: ODILE, firstname: 'Odile', lastname: 'Brun', gender: 'F', customer_role: 'rider' },
    { id: NOA, firstname: 'Noa', lastname: 'Rivière', gender: 'F', customer_role: 'sender' },
  ],
  rides: [
    {
      id: 1801,
      owner_id: GILLES,
      title: 'Table de ping-pong',
      route: ['Metz', 'Reims'],
      things: [{ like: 'Table de ping-pong' }],
      age: 10,
    },
  ],
  stories: [
    tellBooking({
      id: 3801,
      ride: 1801,
      carrier: 40,
      days: [2, 3],
      age: 8,
      says: 'Bonjour, elle tient pliée dans mon camion.',
      then: [
        ['5 10:00', 'owner', 'cancels', 'rider_cannot_ride_anymore', 'republish'],
        ['5 11:20', 'carrier', 'agrees'],
      ],
    }),
  ],
  complete(store) {
    const hoursAgo = (hours: number) => new Date(store.clock.now().getTime() - hours * 3600 * 1000);
    store.clock.runAt(hoursAgo(50), () =>
      writeTransaction(store, { user_id: ODILE, type: 'Recharge', amount: 1800, to_id: ODILE }),
    );
    store.users.require(NOA).created_at = hoursAgo(2).toISOString();
  },
  cases: [
    ['Ne peut pas être supprimé : annonce en cours', ['sophie', 'infos']],
    ['Ne peut pas être supprimé : annonce payée', ['gilles', 'infos']],
    ['Ne peut pas être supprimé : livraison en cours', ['karim', 'infos']],
    ['Ne peut pas être supprimé : argent dans le porte-monnaie', ['odile', 'infos']],
    ['Ne peut pas être supprimé : créé depuis moins d’un jour', ['noa', 'infos']],
    ['Peut être supprimé', ['lea', 'infos']],
    ['Virement possible', ['paul', 'transactions'], ['yann', 'transactions']],
    ['Choix du rôle et nouvelles conditions à accepter', ['hugo', 'current-user-profile']],
    ['Téléphone à vérifier', ['alice', '']],
    ['Inscription à terminer', ['yanis', '']],
    ['Adresses enregistrées', ['sophie', 'infos'], ['emma', 'infos']],
  ],
};
