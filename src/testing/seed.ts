/** Seeded rides that tests use, some with the offer of a carrier and its conversation. */

/* Sophie's rides */
export const ARMCHAIR = { rideId: 1001 };
/** Karim has offered to carry Sophie's bicycle at another price. */
export const BICYCLE = { rideId: 1002, offerId: 3001, conversationId: 5001 };
/** Karim has written about Sophie's chest of drawers, without proposing a price. */
export const COMMODE_AND_KARIM = { rideId: 1003, offerId: 3002, conversationId: 5002 };
/** Sophie has proposed a price to Tom for the same chest of drawers. */
export const COMMODE_AND_TOM = { rideId: 1003, offerId: 3004, conversationId: 5004 };
/** A published ride to which Karim has not answered yet. */
export const BOOKS = { rideId: 1005 };
/** A ride that was refused because of its photos. */
export const MIRROR = { rideId: 1006 };
/** A booked ride that Karim has not picked up yet. */
export const GUITAR = { rideId: 1010, offerId: 3008, conversationId: 5008 };
/** A booked ride that Inès has picked up. */
export const SHELF = { rideId: 1011, offerId: 3009, conversationId: 5009 };
/** A booked ride whose delivery Tom has asked to cancel. */
export const PRAM = { rideId: 1012, offerId: 3010, conversationId: 5010 };

/* Claire's rides, which are prepaid */
export const PREPAID_ARMCHAIR = { rideId: 1031 };
/** A prepaid ride that Karim carries. */
export const PREPAID_TRUNK = { rideId: 1032 };

/* Rides of other people */
/** Emma's violin, which Tom has delivered. She has not rated him yet. */
export const VIOLIN = { rideId: 1041 };
/** Denis's ride, which is stored without coordinates. */
export const FRAME = { rideId: 1057 };
/** The only ride around Ajaccio. */
export const CLARINET = { rideId: 1058 };
/** Nadia's ride, about which she has many conversations. */
export const COUCH = { rideId: 1101 };
/** Manon's ride with Fatou's offer of 50 €. */
export const BOOKCASE = { rideId: 1306, offerId: 3308, conversationId: 5308 };
/** Étienne's move with a known volume. */
export const MOVE_BY_VOLUME = { rideId: 1503 };
/** Juliette's ride, which needs help on a high floor. */
export const WASHING_MACHINE = { rideId: 1603 };
