/*
 * Pads the conversation of one offer with scripted lines until it holds the target number of
 * messages. It counts the messages already there, adds the difference at computed past dates with
 * the two parties as authors in turn, and then updates the conversation's activity date. Dates and
 * authors depend only on the loop index, the current day and the parties, so a reseed on the same
 * day gives the same talk.
 */
import { addDays, toFrenchDateTime, toFrenchDay } from '../../clock';
import { getConversation } from '../../rules/conversations';
import { getParties } from '../../rules/parties';
import type { Store } from '../../store/store';

const COUNT = 500;
const DAYS = 70;
/**
 * 500 / 70 is about 7.14, rounded up to 8 messages a day. A full run of 500 therefore takes 63
 * days, from 70 days ago to 8 days ago, and does not reach today.
 */
const MESSAGES_PER_DAY = Math.ceil(COUNT / DAYS);

/** Messages of the owner and the carrier in turn. */
const LINES = [
  'Bonjour Benoît, vous êtes toujours partant ?',
  'Bonjour ! Oui, le camion est réservé.',
  'Le piano fait 1,50 m de large, avec des roulettes.',
  'Très bien. Combien de marches jusqu’à la rue ?',
  'Trois, et une rampe sur le côté.',
  'Parfait, la rampe suffira avec le chariot.',
  'L’accordeur passe jeudi, il vaut mieux attendre.',
  'Pas de souci, je décale d’une semaine.',
  'Merci, c’est gentil.',
  'Je vous en prie 🙂',
  'Vous avez des sangles ?',
  'Quatre, et des couvertures épaisses.',
  'La voisine demande si la rue sera bloquée.',
  'Dix minutes au plus, je me gare devant le porche.',
  'Je lui dis. Il y a une place de livraison en face.',
  'Encore mieux.',
  'Petite question : le tabouret peut voyager avec ?',
  'Bien sûr, il ira sur le siège passager.',
  'Et les partitions ? Deux cartons, assez lourds.',
  'Ça passe aussi, je les mettrai derrière la cabine.',
  'Super ! Ma fille est ravie.',
  'Elle joue depuis longtemps ?',
  'Quatre ans. Elle prépare une audition en juin.',
  'Alors il arrivera entier, promis.',
  '😄',
  'À Angers, qui m’ouvrira ?',
  'Ma mère, elle habite au rez-de-chaussée.',
  'Noté. Je l’appellerai en partant de Nantes.',
  'Elle préfère le matin, avant 11 h.',
  'Alors je pars à 8 h.',
  'La météo annonce de la pluie…',
  'Le camion est bâché, et je mets un film autour.',
  'Vous pensez à tout !',
  'C’est mon huitième piano cette année.',
  'Je vous envoie une photo du couloir ce soir.',
  'D’accord, merci.',
  'Finalement le couloir fait 92 cm.',
  'Il passe de face, sans le démonter.',
];

/** Fills a conversation up to 500 messages, to test scrolling and performance. */
export function seedLongTalk(store: Store, offerId: number): void {
  const offer = store.offers.require(offerId);
  const conversation = getConversation(store, offer);
  const parties = getParties(store, offer);
  const today = toFrenchDay(store.clock.now());
  // A conversation with 20 messages gets 480 more. At 500 or above the result is zero or negative
  // and the loop adds nothing, so a second call does not grow the talk.
  const missing =
    COUNT - store.messages.filter(({ conversation_id }) => conversation_id === conversation.id).length;
  for (let index = 0; index < missing; index += 1) {
    const day = addDays(today, Math.floor(index / MESSAGES_PER_DAY) - DAYS);
    // Slots start at 09:00 and lie 71 minutes apart, with 0 to 12 minutes added to look less
    // regular. The shift is smaller than the gap, so times still rise within a day: index 15 gives
    // 540 + 497 + 2 = 1039, or 17:19, and the latest possible is 17:29, well before midnight.
    const minutes = 9 * 60 + (index % MESSAGES_PER_DAY) * 71 + (index % 13);
    const time = [Math.floor(minutes / 60), minutes % 60]
      .map((part) => String(part).padStart(2, '0'))
      .join(':');
    // LINES holds 38 entries, and that number must stay even: index 38 starts the script again
    // with the same party speaking. An odd number would swap owner and carrier at each repeat.
    store.messages.add({
      conversation_id: conversation.id,
      author_id: parties[index % 2] ?? null,
      message: LINES[index % LINES.length] ?? '',
      read_by: parties,
      created_at: new Date(toFrenchDateTime(day, `${time}:00`)).toISOString(),
    });
  }
  conversation.last_activity_at = store.messages.all().at(-1)?.created_at ?? conversation.last_activity_at;
}
