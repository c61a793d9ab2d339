import { addDays, toFrenchDateTime, toFrenchDay } from '../clock';
import { describeBooking, describeCompletion } from '../rules/system-messages';
import type { OfferRecord, RideRecord, UserRecord } from '../store/records';
import type { Store } from '../store/store';

/** The offer with a conversation of three days, whose last message the owner has not read. */
const GUITAR_OFFER_ID = 3008;
const FIRST_CONVERSATION_ID = 5001;
const FIRST_OFFER_ID = 3001;
const MOMENT = 50;
/** A booking is at most this many days old, even if its conversation is older. */
const MAX_BOOKING_AGE = 6;

type Line = [sent_at: string, author: UserRecord | null, text: string];

interface Talk {
  ride: RideRecord;
  owner: UserRecord;
  carrier: UserRecord;
  now: string;
  /** The moment of a French time some days ago. */
  ago(days: number, time: string): string;
}

/** Seeds the conversation of an offer and returns the time of its first message. */
export function seedTalk(store: Store, offer: OfferRecord, age: number): string {
  const ride = store.rides.require(offer.ride_id);
  const owner = store.users.require(ride.owner_id);
  const carrier = store.users.require(offer.user_id);
  const index = offer.id - FIRST_OFFER_ID;
  // Conversations are 50 milliseconds apart, so that lists have a fixed order.
  const now = new Date(store.clock.now().getTime() - index * MOMENT).toISOString();
  const today = toFrenchDay(store.clock.now());
  const ago = (days: number, time: string) =>
    new Date(toFrenchDateTime(addDays(today, -days), `${time}:00`)).toISOString();
  const talk = { ride, owner, carrier, now, ago };
  const lines = offer.id === GUITAR_OFFER_ID ? writeGuitarTalk(talk) : writeUsualTalk(talk, offer, age);

  const conversation = store.conversations.add({
    id: FIRST_CONVERSATION_ID + index,
    offer_id: offer.id,
    trashed_by: [],
    last_activity_at: lines.at(-1)?.[0] ?? now,
    created_at: lines[0]?.[0] ?? now,
  });
  for (const [created_at, author, message] of lines) {
    const isNew = offer.id === GUITAR_OFFER_ID && created_at === now;
    store.messages.add({
      conversation_id: conversation.id,
      author_id: author?.id ?? null,
      message,
      read_by: isNew ? [carrier.id] : [owner.id, carrier.id],
      created_at,
    });
  }
  return conversation.created_at;
}

function writeGuitarTalk({ ride, owner, carrier, now, ago }: Talk): Line[] {
  return [
    [ago(2, '18:05'), carrier, 'Bonjour Sophie, je monte à Rennes cette semaine et j’ai de la place.'],
    [ago(2, '18:20'), owner, 'Bonjour Karim ! Elle est dans une housse rigide, ça vous va ?'],
    [ago(2, '18:22'), carrier, 'Parfait, elle voyagera à plat sur la banquette.'],
    [ago(2, '18:40'), owner, 'Super, je réserve demain matin.'],
    [ago(2, '18:41'), carrier, '👍'],
    [ago(1, '08:30'), null, describeBooking(ride)],
    [ago(1, '08:32'), owner, 'C’est réservé. L’adresse est sur l’annonce, code 12B4 en bas.'],
    [ago(1, '12:10'), carrier, 'Bien reçu. Vous êtes là le matin ?'],
    [ago(1, '12:15'), owner, 'Oui, jusqu’à midi.'],
    [ago(1, '19:02'), carrier, 'Je passerai vers 10 h, alors.'],
    [ago(1, '19:05'), owner, 'Très bien, à bientôt !'],
    [now, carrier, 'Petite question : il y a un ascenseur ?'],
  ];
}

function writeUsualTalk({ ride, owner, carrier, now, ago }: Talk, offer: OfferRecord, age: number): Line[] {
  const greeting = `Bonjour ${owner.firstname}, votre annonce m’intéresse. Quelles sont vos disponibilités ?`;
  if (age === 0) return [[now, carrier, greeting]];
  const lines: Line[] = [[ago(age, '10:12'), carrier, greeting]];
  if (ride.accepted_offer_id !== offer.id) return lines;
  const bookingAge = Math.min(age, MAX_BOOKING_AGE);
  lines.push(
    [ago(bookingAge, '12:30'), owner, `Bonjour ${carrier.firstname}, cela me convient, je réserve.`],
    [ago(bookingAge, '12:41'), null, describeBooking(ride)],
  );
  if (ride.completed_at) lines.push([ride.completed_at, null, describeCompletion()]);
  return lines;
}
