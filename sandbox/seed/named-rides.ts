import type { RideState } from '../store/records';
import type { Store } from '../store/store';
import { type SeededRide, seedRide } from './rides';

const HOUR = 3600 * 1000;

/**
 * Id; owner; title; from; to; object; the carrier's share in euros, or nothing for the usual price; state; age in days.
 */
const TABLE = `
1001;1;Fauteuil en cuir;Paris;Lyon;Fauteuil;45;published;0
1002;1;Vélo de ville;Lyon;Marseille;Vélo;40;published;0
1003;1;Commode ancienne;Nantes;Paris;Commode;60;published;0
1004;1;Déménagement 30 m³;Bordeaux;Toulouse;;;published;0
1005;1;Lot de livres;Paris;Lille;Carton de livres;10;published;0
1006;1;Miroir doré;Paris;Rouen;Miroir;;moderated;3
1007;1;Lampadaire;Lyon;Annecy;Lampadaire;;standby;6
1008;1;Table basse;Paris;Amiens;Table en chêne;;expired;15
1009;1;Console de jeux;Paris;Nantes;Console de jeux;;waiting_for_payment;4
1010;1;Guitare folk;Paris;Rennes;Guitare;45;in_progress;5
1011;1;Étagère;Lyon;Dijon;Étagère;;in_progress;8
1012;1;Poussette;Lille;Reims;Poussette;;in_progress;9
1013;1;Valise;Tours;Paris;Valise;;completed;401
1014;1;Tapis berbère;Nice;Lyon;Tapis;;removed;20
1021;4;Livre rare;Paris;Reims;Carton de livres;10;published;0
1022;4;Buffet;Lyon;Grenoble;Buffet;70;published;0
1023;4;Quatre chaises;Lyon;Valence;Chaise;;standby;7
1024;4;Aspirateur;Grenoble;Lyon;Aspirateur;;in_progress;6
1031;5;Fauteuil Voltaire;Paris;Tours;Fauteuil;35;published;0
1032;5;Malle de voyage;Lyon;Paris;Malle ancienne;;in_progress;5
1033;5;Secrétaire;Paris;Orléans;Bureau;;api_pending;2
1035;15;Bureau d'écolier;Lille;Paris;Bureau;;published;0
1041;13;Violon;Paris;Orléans;Violon;;completed;12
1042;13;Barbecue;Nantes;Angers;Barbecue;;in_progress;7
1051;102;Chaise de bistrot;Dijon;Besançon;Chaise;30;published;0
1052;102;Chaise haute;Dijon;Troyes;Chaise;35;published;0
1053;102;Chaise paillée;Dijon;Nancy;Chaise;40;published;0
1054;103;Horloge comtoise;Dijon;Lyon;Horloge;45;published;0
1055;103;Portrait de famille;Dijon;Paris;Tableau;45.5;published;0
1056;104;Plante verte;Paris;Le Mans;Plante verte;25;published;0
1057;105;Cadre photo;Poitiers;Limoges;Tableau;15;published;0
1058;106;Clarinette;Ajaccio;Marseille;Clarinette;20;published;0
`;

interface Details extends Partial<SeededRide> {
  qty?: number;
  pictures?: number;
  hoursSinceCompletion?: number;
}

const DETAILS: Record<number, Details> = {
  1001: {
    pictures: 5,
    from: { need_help: true, need_help_floor: 2 },
    rider_extra_information: 'Le fauteuil passe les portes sans être démonté.',
  },
  1003: { pictures: 2 },
  1004: {
    environment: 'relocation',
    volume: 30,
    price_formula: 'standard',
    has_heavy_objects: true,
    from: { need_help_floor: 3, need_help_elevator: true },
    to: { need_help_floor: 1 },
  },
  1008: { window: [-12, -2] },
  1010: { pictures: 2, delivery_state: 'to_pick_up', delivery_confirmation_code: '4821' },
  1011: { window: [-3, 4], delivery_state: 'picked_up', delivery_confirmation_code: '2750' },
  1012: { delivery_state: 'to_pick_up', delivery_confirmation_code: '6137' },
  1013: { window: [-6, 3], hoursSinceCompletion: 1, price: 4500, rider_price: 4000 },
  1014: { window: [-14, -4] },
  1022: { pictures: 3 },
  1023: { qty: 4 },
  1024: { delivery_state: 'to_pick_up', delivery_confirmation_code: '7304' },
  1031: {
    pictures: 3,
    is_automatic: true,
    delivery_options: [{ title: 'handling_2', applicable_on_pickup: true, applicable_on_delivery: false }],
  },
  1032: {
    is_automatic: true,
    window: [-2, 5],
    delivery_state: 'picked_up',
    delivery_confirmation_code: '5163',
  },
  1033: { is_automatic: true },
  1035: { is_automatic: true },
  1041: { window: [-9, -1], hoursSinceCompletion: 30 },
  1042: { window: [-1, 8], delivery_state: 'to_pick_up', delivery_confirmation_code: '3948' },
  1051: { from: { lat: 47.322, lng: 5.0415 } },
  1052: { from: { lat: 47.322, lng: 5.0415 } },
  1053: { from: { lat: 47.322, lng: 5.0415 } },
  1054: { from: { lat: 47.322, lng: 5.0416 } },
  1055: { from: { lat: 47.349, lng: 5.0415 } },
  1056: { window: [0, 1] },
  1057: { from: { lat: null, lng: null }, to: { lat: null, lng: null } },
};

/** Seeds rides in every state, with fixed ids on which tests rely. */
export function seedNamedRides(store: Store): void {
  const now = store.clock.now().getTime();
  for (const line of TABLE.trim().split('\n')) {
    const [number, owner, title = '', from = '', to = '', like, share, state, age] = line.split(';');
    const id = Number(number);
    const { qty, pictures, hoursSinceCompletion, ...details } = DETAILS[id] ?? {};
    seedRide(store, {
      id,
      owner_id: Number(owner),
      title,
      route: [from, to],
      things: like ? [{ like, qty, photos: pictures }] : [],
      share: Number(share),
      state: state as RideState,
      age: Number(age),
      completed_at: hoursSinceCompletion ? new Date(now - hoursSinceCompletion * HOUR).toISOString() : null,
      ...details,
    });
  }
}
