import type { Store } from '../store/store';

const DAY = 24 * 3600 * 1000;
/** The first id for past rides that have ratings but no records. */
const FIRST_PAST_RIDE_ID = 501;

const COMMENTS = [
  'Très réactif et arrangeant, la livraison s’est bien passée.',
  'Ponctuel et soigneux, je recommande sans hésiter.',
  'Bonne communication du début à la fin.',
  'Tout était prêt à l’heure dite. Merci !',
  'Personne de confiance, colis bien emballé.',
];

/** Each number in `stars` is a rating of `user`, latest first. The people in `by` have written them in turn. */
const RATINGS: { user: number; by: number[]; stars: number[]; ride?: number }[] = [
  { user: 2, by: [1], stars: [5], ride: 1013 },
  { user: 1, by: [2], stars: [5], ride: 1013 },
  { user: 13, by: [12], stars: [4], ride: 1041 },
  { user: 2, by: [101, 102, 103], stars: [4, 5, 4] },
  { user: 4, by: [2, 11, 12], stars: [5, 5, 4, 5, 5, 3, 5, 4, 5, 5, 5] },
  { user: 11, by: [104, 105], stars: [5, 4] },
  { user: 12, by: [106], stars: [3] },
];

const OWNER_IDS = { first: 102, last: 130 };
const OWNER_STARS = [[], [5], [4, 5], [3], [5, 5, 4], [2, 4]];

export function seedRatings(store: Store): void {
  const now = store.clock.now().getTime();
  const owners = Array.from({ length: OWNER_IDS.last - OWNER_IDS.first + 1 }, (_, index) => ({
    user: OWNER_IDS.first + index,
    by: [11, 12],
    stars: OWNER_STARS[index % OWNER_STARS.length] ?? [],
  }));
  let count = 0;
  for (const { user, by, stars, ride } of [...RATINGS, ...owners] as typeof RATINGS) {
    for (const [index, rating] of stars.entries()) {
      store.ratings.add({
        ride_id: ride ?? FIRST_PAST_RIDE_ID + count,
        evaluator_id: by[index % by.length] ?? 0,
        user_id: user,
        rating,
        comment: COMMENTS[count % COMMENTS.length] ?? '',
        created_at: new Date(now - (ride ? 0 : 10 + index * 14) * DAY).toISOString(),
      });
      count += 1;
    }
  }
}
