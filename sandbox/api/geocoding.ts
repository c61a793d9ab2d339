import { findPlaceAt, findPlaces, type Place } from '../geo/places';
import { type Exchange, type HttpRoute, jsonAnswer } from '../http/exchange';
import { Refusal } from '../refusals';
import { STREETS } from '../tables/streets';
import { TOWNS } from '../tables/towns';

const DEFAULT_LIMIT = 5;

/** Plays the geocoding service: finds towns and addresses by text or coordinates. */
export const geocodingRoute: HttpRoute = {
  method: 'GET',
  path: '/geocoding/v5/mapbox.places/:search',
  answer: (exchange) =>
    jsonAnswer({ type: 'FeatureCollection', features: findAskedPlaces(exchange).map(writeFeature) }),
};

function findAskedPlaces({ params, query }: Exchange): Place[] {
  const search = /^(.+)\.json$/.exec(params.search ?? '')?.[1];
  if (!search) throw new Refusal(400, { error: 'Recherche illisible.' });
  const options = {
    isPrecise: query.get('types') === 'address',
    countries: (query.get('country') ?? '').toLowerCase().split(',').filter(Boolean),
  };
  const position = /^(-?\d+(?:\.\d+)?),(-?\d+(?:\.\d+)?)$/.exec(search);
  if (position) {
    const place = findPlaceAt({ lng: Number(position[1]), lat: Number(position[2]) }, options);
    return place ? [place] : [];
  }
  return findPlaces(search, options).slice(0, Number(query.get('limit')) || DEFAULT_LIMIT);
}

function writeFeature({ town, address, position }: Place) {
  const row = TOWNS.indexOf(town) + 1;
  const kind = address ? 'address' : 'place';
  const id = address ? `address.${row}0${STREETS.indexOf(address.street) + 1}` : `place.${row}`;
  const center = [position.lng, position.lat];
  return {
    id,
    type: 'Feature',
    place_type: [kind],
    relevance: 1,
    properties: { mapbox_id: id },
    text: address?.street ?? town.name,
    ...(address && { address: String(address.house) }),
    place_name: address
      ? `${address.house} ${address.street}, ${town.postal_code} ${town.name}, ${town.country_name}`
      : `${town.name}, ${town.country_name}`,
    center,
    geometry: { type: 'Point', coordinates: center },
    context: [
      { id: `postcode.${row}`, text: town.postal_code },
      ...(address ? [{ id: `place.${row}`, text: town.name }] : []),
      { id: `region.${row}`, text: town.region },
      { id: `country.${town.country_alpha2}`, text: town.country_name, short_code: town.country_alpha2 },
    ],
  };
}
