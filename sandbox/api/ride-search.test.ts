import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { createMapboxClient } from '../../src/api/endpoints/geocoding';
import { createElasticsearchClient } from '../../src/api/endpoints/searchIndex';
import { geocodedFeaturesSchema } from '../../src/api/records/geocodedFeature';
import { rideSchema } from '../../src/api/records/ride';
import { rideSearchPageSchema, type SearchRidesData } from '../../src/api/records/rideSearch';
import { type RoutePayload, routeSchema } from '../../src/api/records/route';
import { findTown } from '../tables/towns';
import { useSandbox } from '../testing';

const search: SearchRidesData = {
  mode: 'outward',
  user_score: 1,
  volume: null,
  ray: 100,
  accept_humans: null,
  user_is_pro: false,
  kind: 0,
  page: 1,
  per_page: 150,
};
const [ajaccio, berlin, paris, lyon] = ['Ajaccio', 'Berlin', 'Paris', 'Lyon'].map(findTown);
assert.ok(ajaccio && berlin && paris && lyon);

const waypoint = ({ name, lat, lng }: typeof paris, position: number) => ({
  title: name,
  lat,
  lng,
  position,
});
const trip: RoutePayload = {
  accept_animals: false,
  accept_humans: false,
  useFormat: true,
  waypoints: [waypoint(paris, 0), waypoint(lyon, 1)],
  ray: 20,
  kind: 'ponctual',
  vehicule_type: 'utility',
  volume: null,
  min_price: 0,
  date_outward_path: new Date(Date.now() + 4 * 24 * 3600 * 1000).toString(),
};

describe('finding rides', () => {
  const { call, signIn, openApp, getAddress } = useSandbox();

  test('searches find the seeded numbers of rides, on which browser tests rely', async () => {
    const [karim, marc] = [await openApp('karim'), await openApp('marc')];
    const count = async (criteria: Partial<SearchRidesData>, person = karim) => {
      const { data } = await person.rides.paginateSearchRides({ ...search, ...criteria });
      const { meta } = rideSearchPageSchema.parse(data);
      assert.ok(meta);
      return meta;
    };
    assert.deepEqual(await count({}), { total_pages: 3, total_count: 320 });
    assert.equal((await count({ start_waypoint: ajaccio, end_waypoint: ajaccio })).total_count, 1);
    assert.equal((await count({ start_waypoint: berlin, end_waypoint: berlin })).total_count, 0);
    assert.equal((await count({ user_is_pro: true })).total_count, 320);
    assert.equal((await count({ user_is_pro: true }, marc)).total_count, 326);
    assert.equal((await count({ routes_ids: [1] })).total_count, 1);
    assert.equal((await count({ routes_ids: [1] }, marc)).total_count, 0);

    const { data } = await karim.rides.paginateSearchRides({
      ...search,
      start_waypoint: paris,
      end_waypoint: lyon,
      ray: 20,
    });
    const page = rideSearchPageSchema.parse(data);
    assert.ok(page.rides.some(({ id }) => id === 1001));
    assert.ok(page.outward?.route_geometry && page.outward.buffer_geometry);
  });

  test('an alert can be paused, expires after its date, and becomes active again with a new date', async () => {
    const lea = await openApp('lea');
    const saved = routeSchema.parse((await lea.routes.createRoute(trip)).data);
    assert.deepEqual([saved.state, saved.around, saved.matching_rides_count > 0], ['active', false, true]);
    const sophie = await signIn('sophie');
    const { users } = (await sophie('GET /rides/1001/matching_routes')).body;
    assert.deepEqual(
      users.map(({ rider, routes }: { rider: { id: number }; routes: object[] }) => [
        rider.id,
        routes.length,
      ]),
      [
        [2, 1],
        [3, 1],
      ],
    );
    assert.equal((await sophie('GET /users/3/routes')).body.routes[0].min_price, undefined);
    assert.equal((await sophie(`POST /routes/${saved.id}/hold`)).status, 403);

    const getState = async () => {
      const { data } = await lea.routes.getRoute({ routeId: saved.id });
      return routeSchema.parse(data).state;
    };
    await lea.routes.setRouteState({ routeId: saved.id, state: 'on_hold' });
    assert.equal(await getState(), 'on_hold');
    await lea.routes.setRouteState({ routeId: saved.id });
    await call('POST /sandbox/clock', { advance_seconds: 6 * 24 * 3600 });
    assert.equal(await getState(), 'expired');

    // The app sends the activation and the new date at the same time, so the server accepts them in any order.
    const later = { ...trip, date_outward_path: new Date(Date.now() + 9 * 24 * 3600 * 1000).toString() };
    await lea.routes.setRouteState({ routeId: saved.id });
    await lea.routes.editRoute({ routeId: saved.id, route: later });
    assert.equal(await getState(), 'active');

    const nora = await openApp('nora');
    assert.equal((await nora.routes.createRoute(trip)).status, 422);
    assert.equal((await lea.routes.createRoute({ ...trip, waypoints: [] })).status, 422);
  });

  test('the search index and geocoding answer without a session', async () => {
    const { rides: index } = createElasticsearchClient({ baseURL: `${getAddress()}/search` }).endpoints;
    const titles = async (text: string) =>
      (await index.getRideObjectSuggestions(text)).map(({ title }) => title);
    assert.deepEqual(await titles('ma'), ['Machine à laver', 'Matelas', 'Malle ancienne']);
    assert.deepEqual(await titles('mac la'), ['Machine à laver']);
    assert.deepEqual(await titles('laver mac'), []);

    const { total, rides } = await index.paginateUserRides({ userId: 4, page: 1, perPage: 2 });
    assert.deepEqual([total, rides.length], [3, 2]);
    for (const ride of rides) assert.equal(rideSchema.parse(ride).price, undefined);
    assert.equal((await call('POST /search/rides/_search', { query: { match_all: {} } })).status, 400);

    const { geocoding } = createMapboxClient({ baseURL: getAddress(), token: 'sandbox' }).endpoints;
    const find = async (text: string, types?: ['address']) => {
      const { data } = await geocoding.forwardGeocoding({ search: text, options: types && { types } });
      return geocodedFeaturesSchema.parse(data).features.map(({ id, place_name }) => `${id} ${place_name}`);
    };
    assert.deepEqual(await find('Lyon'), ['place.3 Lyon, France']);
    assert.equal((await find('Lyon', ['address'])).length, 5);
    assert.deepEqual(await find('12 rue du Moulin/Reims'), [
      'address.1203 12 Rue du Moulin, 51100 Reims, France',
    ]);
    const here = await geocoding.reverseGeocoding({ longitude: 2.3, latitude: 48.9 });
    assert.equal(geocodedFeaturesSchema.parse(here.data).features[0]?.text, 'Paris');
  });
});
