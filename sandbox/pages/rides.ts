/*
 * Answers two pages from ride records in the store. Each route looks up one ride, by id or by
 * tracking number, and either draws a page from it or falls back to the same 404 page. The shared
 * link also requires one of the listed states; tracking does not, so a parcel can be followed
 * whatever the state of its ride.
 */
import { toFrenchDay } from '../clock';
import type { Answer, HttpRoute } from '../http/exchange';
import type { RideEvent, RideRecord, RideState } from '../store/records';
import type { Store } from '../store/store';
import { formatDay } from '../texts';
import { html, pageAnswer } from './layout';

const PUBLIC_STATES: RideState[] = [
  'published',
  'waiting_for_payment',
  'in_progress',
  'completed',
  'expired',
];

const EVENT_LABELS: Record<RideEvent, string> = {
  published: 'Annonce publiée',
  republished: 'Annonce remise en ligne',
  in_progress: 'Transporteur trouvé',
  picked_up: 'Colis collecté',
  completed: 'Colis livré',
  removed: 'Annonce supprimée',
};

/** Pages of the web site about one ride: the shared link, and the tracking of a prepaid parcel. */
export function createRidePages(store: Store): HttpRoute[] {
  return [
    {
      method: 'GET',
      path: '/ride-public/:ride',
      answer({ params }) {
        // Takes the digits at the end of the segment, so "42" and "paris-lyon-42" both lead to
        // ride 42. Without digits at the end, the key becomes NaN.
        const ride = store.rides.get(Number(/\d+$/.exec(params.ride ?? '')?.[0]));
        if (!ride || !PUBLIC_STATES.includes(ride.state)) return missingPage('Annonce introuvable');
        return pageAnswer(
          ride.title,
          html`<p>
            De ${ride.from.city} à ${ride.to.city}, à collecter entre le ${formatDay(ride.from_pickup_day)} et
            le ${formatDay(ride.to_pickup_day)}.
          </p>`,
        );
      },
    },
    {
      method: 'GET',
      path: '/tracking/:side/:number',
      answer({ params: { side, number } }) {
        // Any side other than "buyer" is compared with the seller's number.
        const ride = store.rides.find(
          ({ seller_tracking, buyer_tracking }) =>
            number === (side === 'buyer' ? buyer_tracking : seller_tracking),
        );
        return ride ? trackingPage(ride) : missingPage('Suivi introuvable');
      },
    },
  ];
}

/**
 * Rows keep the order of the stored history. Each timestamp becomes a French calendar day before
 * it is formatted.
 */
function trackingPage({ title, history }: RideRecord): Answer {
  return pageAnswer(
    `Suivi de livraison : ${title}`,
    html`<table>
      ${history.map(
        ({ event_name, event_date }) =>
          html`<tr>
            <td>${formatDay(toFrenchDay(new Date(event_date)))}</td>
            <td>${EVENT_LABELS[event_name]}</td>
          </tr>`,
      )}
    </table>`,
  );
}

function missingPage(title: string): Answer {
  return pageAnswer(title, html`<p>Cette adresse ne mène à aucune annonce en ligne.</p>`, { status: 404 });
}
