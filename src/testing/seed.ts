/** Seeded rides that tests use, some with the offer of a carrier and its conversation. */

/* Sophie's rides */
export const ARMCHAIR = { rideId: 1001 };
/** Karim offers to carry it for another price. */
export const BICYCLE = { rideId: 1002, offerId: 3001, conversationId: 5001 };
/** Karim has written about it without a price. */
export const COMMODE_AND_KARIM = { rideId: 1003, offerId: 3002, conversationId: 5002 };
/** Sophie has proposed a price to Tom. */
export const COMMODE_AND_TOM = { rideId: 1003, offerId: 3004, conversationId: 5004 };
/** Karim has not written about them. */
export const BOOKS = { rideId: 1005 };
/** It was refused because of its photos. */
export const MIRROR = { rideId: 1006 };
/** Karim has not picked it up yet. */
export const GUITAR = { rideId: 1010, offerId: 3008, conversationId: 5008 };
/** Inès has picked it up. */
export const SHELF = { rideId: 1011, offerId: 3009, conversationId: 5009 };
/** Tom has asked to cancel the delivery. */
export const PRAM = { rideId: 1012, offerId: 3010, conversationId: 5010 };

/* Claire's rides, which are prepaid */
export const PREPAID_ARMCHAIR = { rideId: 1031 };
/** Karim carries it. */
export const PREPAID_TRUNK = { rideId: 1032 };

/* Rides of other people */
/** Tom has delivered it, and Emma has not rated him yet. */
export const VIOLIN = { rideId: 1041 };
/** The only ride around Ajaccio. */
export const CLARINET = { rideId: 1058 };
/** Nadia's, with many conversations. */
export const COUCH = { rideId: 1101 };
/** Manon's, with Fatou's offer of 50 €. */
export const BOOKCASE = { rideId: 1306, offerId: 3308, conversationId: 5308 };
/** Étienne's move with a known volume. */
export const MOVE_BY_VOLUME = { rideId: 1503 };
/** Juliette's, with help on a high floor. */
export const WASHING_MACHINE = { rideId: 1603 };
