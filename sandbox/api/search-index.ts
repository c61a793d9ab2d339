import { toFrenchDay } from '../clock';
import { type Exchange, type HttpRoute, jsonAnswer } from '../http/exchange';
import { type Fields, isList, toFields, toInteger } from '../http/fields';
import { Refusal } from '../refusals';
import type { Store } from '../store/store';
import { OBJECTS } from '../tables/objects';
import { splitWords } from '../texts';
import { viewRide } from '../views/rides';

const DEFAULT_SIZE = 10;

/** Plays the search index, which gives title suggestions and the rides of public profiles. */
export function createSearchIndexRoutes(store: Store): HttpRoute[] {
  return [
    {
      method: 'POST',
      path: '/search/ride_object_suggestions/_search',
      answer({ body }) {
        const [filter] = readClauses(body, 'filter');
        const { query } = toFields(filter?.multi_match);
        if (typeof query !== 'string') throw unknownQuery();
        return answerHits(body, findTitles(query));
      },
    },
    {
      method: 'POST',
      path: '/search/rides/_search',
      answer(exchange) {
        const [first] = readClauses(exchange.body, 'must');
        const ownerId = toInteger(toFields(first?.match).owner_id);
        if (ownerId === null) throw unknownQuery();
        return answerHits(exchange.body, findUpcomingRides(store, ownerId, exchange));
      },
    },
  ];
}

/** Finds titles with words that begin with the typed ones, in the same order: "mac la" finds "Machine à laver". */
function findTitles(text: string) {
  const starts = splitWords(text);
  return OBJECTS.map((object, index) => ({ ...object, score: OBJECTS.length - index })).filter(
    ({ title }) => {
      const words = splitWords(title);
      return starts.every((start) => {
        const position = words.findIndex((word) => word.startsWith(start));
        words.splice(0, position + 1);
        return position >= 0;
      });
    },
  );
}

/** An owner's public rides whose pickup window is not over, sorted by the end of this window. */
function findUpcomingRides(store: Store, ownerId: number, { address }: Exchange) {
  const today = toFrenchDay(store.clock.now());
  return store.rides
    .filter(
      ({ owner_id, state, to_pickup_day }) =>
        owner_id === ownerId && (state === 'published' || state === 'standby') && to_pickup_day >= today,
    )
    .sort((a, b) => a.to_pickup_day.localeCompare(b.to_pickup_day))
    .map((ride) => viewRide({ store, user: { id: 0 }, address }, ride));
}

function readClauses(body: Fields, name: 'filter' | 'must'): Fields[] {
  const clauses = toFields(toFields(body.query).bool)[name];
  return isList(clauses) ? clauses.map(toFields) : [];
}

function answerHits(body: Fields, documents: object[]) {
  const from = toInteger(body.from) ?? 0;
  const size = toInteger(body.size) ?? DEFAULT_SIZE;
  const hits = documents.slice(from, from + size).map((document) => ({ _source: document }));
  return jsonAnswer({ hits: { total: { value: documents.length }, hits } });
}

function unknownQuery(): Refusal {
  return new Refusal(400, { error: 'Recherche inconnue.' });
}
