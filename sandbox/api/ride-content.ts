import {
  type Fields,
  isList,
  readSent,
  toBoolean,
  toDay,
  toFields,
  toInteger,
  toNumber,
  toText,
  toTextOrNull,
} from '../http/fields';
import { getVolume } from '../rules/estimates';
import { priceForOwner } from '../rules/prices';
import type { RideContent } from '../rules/publishing';
import type { RideObjectRecord, RidePlace, RideRecord } from '../store/records';
import type { Store } from '../store/store';

const ENVIRONMENTS = ['objects', 'relocation', 'vehicule'] as const;
const OWNER_STATUSES = ['sender', 'recipient'] as const;
const PRICE_FORMULAS = ['economic', 'standard', 'all_included'] as const;
const FORMATS = ['s', 'm', 'l', 'xl', 'xxl', 'xxxl'] as const;
const WEIGHTS = [
  'less_than_5_kg',
  'between_5_and_30_kg',
  'between_30_and_100_kg',
  'more_than_100_kg',
] as const;

/** Reads a ride from a request. Fields that were not sent keep the values of `stored`. */
export function readRide(store: Store, fields: Fields, stored?: RideRecord): RideContent {
  const environment = toOneOf(ENVIRONMENTS, fields.environment) ?? stored?.environment ?? 'objects';
  const objects = readObjects(store, fields.ride_objects_attributes, stored?.objects);
  const isMove = environment === 'relocation';
  const knownVolume = isMove ? toNumber(fields.volume) || null : null;
  const read = <Value>(name: string, reader: (value: unknown) => Value, kept: Value) =>
    fields[name] === undefined ? kept : reader(fields[name]);
  const moveTitle = knownVolume ? `Déménagement ${knownVolume} m³` : 'Déménagement';
  return {
    environment,
    title: isMove ? moveTitle : toText(fields.title) || (stored?.title ?? objects[0]?.title ?? ''),
    owner_status: toOneOf(OWNER_STATUSES, fields.owner_status) ?? stored?.owner_status ?? 'sender',
    from: readPlace('from', fields, stored?.from),
    to: readPlace('to', fields, stored?.to),
    from_pickup_day: toDay(fields.from_pickup_date) ?? stored?.from_pickup_day ?? '',
    to_pickup_day: toDay(fields.to_pickup_date) ?? stored?.to_pickup_day ?? '',
    ...priceForOwner(toInteger(fields.price) ?? stored?.price ?? 0),
    price_formula: isMove ? (toOneOf(PRICE_FORMULAS, fields.price_formula) ?? null) : null,
    volume: knownVolume ?? getVolume(objects),
    has_inventory: isMove && !knownVolume,
    objects,
    is_passenger: read('is_passenger', toBoolean, stored?.is_passenger ?? false),
    has_heavy_objects: read('has_heavy_objects', toBoolean, stored?.has_heavy_objects ?? false),
    rider_extra_information: read(
      'rider_extra_information',
      toTextOrNull,
      stored?.rider_extra_information ?? null,
    ),
  };
}

const NOWHERE: RidePlace = {
  address: '',
  street_name: '',
  city: '',
  postal_code: '',
  country: '',
  lat: null,
  lng: null,
  delivery_point_id: null,
  is_flexible: false,
  need_help: false,
  need_help_floor: null,
  need_help_elevator: false,
  need_help_furniture_lift: false,
};

const PLACE_NAMES = ['address', 'address_street_name', 'address_city', 'postal_code', 'lat', 'lng'];

function readPlace(side: 'from' | 'to', fields: Fields, stored = NOWHERE): RidePlace {
  const isLeftOut = PLACE_NAMES.every((name) => fields[`${side}_${name}`] === undefined);
  const read = <Value>(name: string, reader: (value: unknown) => Value) => reader(fields[`${side}_${name}`]);
  const sent = {
    address: read('address', toText),
    street_name: read('address_street_name', toText),
    city: read('address_city', toText),
    postal_code: read('postal_code', toText),
    country: read('address_country', toText),
    lat: read('lat', toNumber),
    lng: read('lng', toNumber),
    delivery_point_id: read('delivery_point_id', toInteger),
  };
  // For an unchanged place, the app sends rebuilt texts with the full address as street name: keep the stored texts.
  const isKept =
    isLeftOut ||
    (sent.lat === stored.lat &&
      sent.lng === stored.lng &&
      [stored.street_name, stored.address].includes(sent.street_name));
  const help = {
    is_flexible: toBoolean,
    need_help: toBoolean,
    need_help_floor: toInteger,
    need_help_elevator: toBoolean,
    need_help_furniture_lift: toBoolean,
  } satisfies Record<Exclude<keyof RidePlace, keyof typeof sent>, unknown>;
  const helpFields = Object.fromEntries(Object.keys(help).map((name) => [name, fields[`${side}_${name}`]]));
  const place = isKept
    ? { ...stored, delivery_point_id: sent.delivery_point_id ?? stored.delivery_point_id }
    : { ...stored, ...sent };
  return { ...place, ...readSent(helpFields, help) };
}

/**
 * Stored objects keep their photos. They stay even if the request leaves them out: only `_destroy` deletes an object.
 * New objects get an id.
 */
function readObjects(store: Store, value: unknown, stored: RideObjectRecord[] = []): RideObjectRecord[] {
  const sent = toList(value);
  const ids = sent.map(({ id }) => toInteger(id));
  return [
    ...sent
      .filter(({ _destroy }) => !toBoolean(_destroy))
      .map((object) => {
        const known = stored.find(({ id }) => id === toInteger(object.id));
        return { ...readObject(object), id: known?.id ?? store.newPartId(), photos: known?.photos ?? [] };
      }),
    ...stored.filter(({ id }) => !ids.includes(id)),
  ];
}

export function readObject(object: Fields): Omit<RideObjectRecord, 'id' | 'photos'> {
  return {
    qty: toInteger(object.qty) ?? 1,
    title: toText(object.title),
    format: toOneOf(FORMATS, object.format) ?? null,
    length: toNumber(object.length),
    width: toNumber(object.width),
    height: toNumber(object.height),
    weight: toOneOf(WEIGHTS, object.weight) ?? null,
    exact_weight: toNumber(object.exact_weight),
  };
}

export function toList(value: unknown): Fields[] {
  return isList(value) ? value.map(toFields) : [];
}

function toOneOf<Value extends string>(values: readonly Value[], value: unknown): Value | undefined {
  return values.find((candidate) => candidate === value);
}
