import { getTranslate } from '@/i18n/translate';
import type { z } from 'zod';
import { getInitialStep } from './drafts';
import { getPublishRideWizardData, type RideAnswers } from './getPublishRideWizardData';
import type { PackageStepObject } from './stepsValues';

const answers: RideAnswers = { rideType: 'regular', kind: 'all', knowsVolume: false };
const getSteps = (changes: Partial<RideAnswers>) =>
  Object.keys(getPublishRideWizardData({ ...answers, ...changes }));

const MOVE = ['relocationRoute', 'relocationFormula', 'relocationValidation'];

test.each<[Partial<RideAnswers>, string[]]>([
  [{}, ['kind', 'package', 'route', 'validation']],
  [{ kind: 'vehicle', knowsVolume: true }, ['kind', 'package', 'route', 'validation']],
  [{ kind: 'relocation' }, ['kind', 'relocationVolume', 'package', ...MOVE]],
  [{ kind: 'relocation', knowsVolume: true }, ['kind', 'relocationVolume', ...MOVE]],
  [{ rideType: 'prePaid' }, ['package', 'route', 'validation']],
])('a ride with %j has these steps', (changes, steps) => {
  expect(getSteps(changes)).toEqual(steps);
});

const PAST_DAYS = { start: '2020-01-15', end: '2020-01-16' };

/** The messages of a step's schema, by the path of their field. */
function check(step: string, values: object, changes: Partial<RideAnswers> = {}) {
  const stepAnswers = { ...answers, ...changes };
  const schema = getPublishRideWizardData(stepAnswers)[step]!.getValidationSchema({
    t: getTranslate('form'),
    stepsValues: {},
    screenParams: { step, rideType: stepAnswers.rideType },
  });
  const { error } = schema.safeParse(values) as z.ZodSafeParseResult<unknown>;
  return Object.fromEntries(error?.issues.map(({ path, message }) => [path.join('.'), message]) ?? []);
}

const REQUIRED = 'Ce champ est requis';
const NO_NUMBER = 'Doit être un nombre';

const chair: PackageStepObject = {
  quantity: 1,
  title: 'Chaise',
  knowExactDimensions: true,
  dimensions: { length: 1, width: 1, height: 1 },
  knowExactWeight: true,
  exactWeight: 1000,
};

test.each<[Partial<PackageStepObject>, Record<string, string>]>([
  [{}, {}],
  [
    { quantity: 0, title: '' },
    { quantity: NO_NUMBER, title: REQUIRED },
  ],
  [
    { quantity: null, exactWeight: null },
    { quantity: NO_NUMBER, exactWeight: REQUIRED },
  ],
  [
    { dimensions: undefined },
    { 'dimensions.length': NO_NUMBER, 'dimensions.width': NO_NUMBER, 'dimensions.height': NO_NUMBER },
  ],
  [{ exactWeight: 1001 }, { exactWeight: 'Ne peut pas être supérieur à 1000' }],
  [{ knowExactDimensions: false, dimensions: { length: null } }, { format: REQUIRED }],
  [{ knowExactWeight: false, exactWeight: null, weight: 'less_than_5_kg' }, {}],
  [
    { images: Array.from({ length: 6 }, (_, id) => ({ id, uri: 'a' })) },
    { images: 'Vous ne pouvez pas ajouter plus de 5 photos par objet' },
  ],
])('an object with %j is refused for %j', (changes, errors) => {
  const expected = Object.entries(errors).map(([name, message]) => [`objects.0.${name}`, message]);
  expect(check('package', { objects: [{ ...chair, ...changes }] })).toEqual(Object.fromEntries(expected));
});

const place = { place_name: 'Lyon' };
const location = { city: 'Lyon', coordinates: { lat: 45, lng: 4 } };
const getDefaults = (step: string, changes: Partial<RideAnswers> = {}) =>
  getPublishRideWizardData({ ...answers, ...changes })[step]!.getDefaultValues({
    stepsValues: {},
    screenParams: { step, rideType: 'regular' },
  });
const ends = {
  fromGeocodedLocation: place,
  fromFormattedLocation: location,
  toGeocodedLocation: place,
  toFormattedLocation: location,
  pickupDatesRange: { start: '2099-01-15', end: '2099-01-15' },
};
const route = { ...getDefaults('route'), ...ends };
const moveRoute = { ...getDefaults('relocationRoute', { kind: 'relocation' }), ...ends };

test.each<[string, object, string[]]>([
  ['route', route, []],
  [
    'route',
    { ...route, fromGeocodedLocation: null, fromFormattedLocation: undefined },
    ['fromGeocodedLocation', 'fromFormattedLocation'],
  ],
  ['route', { ...route, fromNeedHelp: true, toNeedHelp: true, toFloor: 0 }, ['fromFloor']],
  ['route', { ...route, pickupDatesRange: { start: '', end: '' } }, ['pickupDatesRange']],
  ['route', { ...route, pickupDatesRange: PAST_DAYS }, ['pickupDatesRange']],
  ['relocationRoute', { ...moveRoute, fromFloor: 0 }, ['toFloor']],
  ['relocationVolume', { knowsVolume: true, volume: 0 }, ['volume']],
  ['relocationVolume', { knowsVolume: true, volume: null }, ['volume']],
  ['relocationVolume', { knowsVolume: false, volume: 0 }, []],
  ['relocationFormula', {}, ['priceFormula.formula']],
  ['relocationValidation', { hasHeavyObjects: false }, []],
  ['validation', { needToTravelWithObjects: false, proposal: '' }, ['proposal']],
])('the step "%s" with %j is refused for %j', (step, values, names) => {
  const changes = step.startsWith('relocation') ? { kind: 'relocation' as const } : {};
  expect(Object.keys(check(step, values, changes))).toEqual(names);
});

const kind = { kind: 'all' };
const content = { objects: [chair] };
const unfinished = { objects: [chair, { ...chair, title: '' }] };
const overdue = { ...route, pickupDatesRange: PAST_DAYS };
const validation = { needToTravelWithObjects: false };

test.each<[object | null, string]>([
  [null, 'kind'],
  [{ steps: { kind } }, 'kind'],
  [{ steps: { package: content, kind } }, 'package'],
  // The volume is left over from a move, before the sender changed the kind.
  [{ steps: { kind, package: content, relocationVolume: { knowsVolume: true } } }, 'package'],
  [{ steps: { kind, package: content }, hasBeenPublished: true }, 'kind'],
  [{ steps: { kind, package: content, route, validation } }, 'validation'],
  // An earlier step has become invalid since it was saved.
  [{ steps: { kind, package: unfinished, route, validation } }, 'package'],
  // The days of the pick-up have passed since the draft was saved.
  [{ steps: { kind, package: content, route: overdue, validation } }, 'route'],
])('the draft %j is resumed at its step "%s"', (draft, step) => {
  expect(getInitialStep(getPublishRideWizardData(answers), draft, 'regular')).toBe(step);
});
