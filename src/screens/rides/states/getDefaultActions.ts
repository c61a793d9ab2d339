import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import { OFFER_PHASES } from './offerPhases';

export type DefaultMainAction = 'seeMap' | 'goToConversation';
export type DefaultOtherAction = 'reportRide' | 'cancelOffer';

interface DefaultView {
  ride: Pick<Ride, 'current_offer_id'>;
  /** The viewer's own offer. */
  offer?: Pick<Offer, 'state'>;
}

/** The main buttons of a visitor, first match wins. */
export function getDefaultMainActions({ ride, offer }: DefaultView): DefaultMainAction[] {
  if (!ride.current_offer_id) return ['seeMap'];
  if (isUnderDiscussion(offer)) return ['seeMap', 'goToConversation'];
  return [];
}

/** The buttons at the end of the page for a visitor, first match wins. */
export function getDefaultOtherActions({ ride, offer }: DefaultView): DefaultOtherAction[] {
  if (!ride.current_offer_id) return ['reportRide'];
  if (isUnderDiscussion(offer)) return ['cancelOffer'];
  return [];
}

function isUnderDiscussion(offer: DefaultView['offer']): boolean {
  return offer !== undefined && OFFER_PHASES[offer.state] === 'discussed';
}
