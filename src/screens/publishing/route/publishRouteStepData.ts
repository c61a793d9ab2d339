import { RIDE_OWNER_STATUSES } from '@/api/enumerations/rides';
import { type DatesRange, hasPassed } from '@/components/calendar/datesRange';
import {
  emailSchema,
  getNumberSchema,
  getPhoneNumberValidationSchema,
  optionalTextSchema,
  textSchema,
} from '@/forms/schemas/rules';
import type { Translate, WithTranslation } from '@/i18n/types';
import { z } from 'zod';
import { getFormattedLocationObjectShape } from '../../places/addressRules';
import { isPrepaid, type StepSurroundings } from '../isPrepaid';
import type { PublishRouteStepValues } from '../stepsValues';

export function getRouteStepDefaultValues(surroundings: StepSurroundings): PublishRouteStepValues {
  return {
    ownerStatus: 'sender',
    fromNeedHelp: false,
    toNeedHelp: false,
    ...(!isPrepaid(surroundings) && { fromFlexible: false, toFlexible: false }),
  };
}

export function getRouteStepSchema({ t, ...surroundings }: StepSurroundings & { t: Translate<'form'> }) {
  return getPlacesSchema({ t })
    .and(z.object({ ownerStatus: z.enum(RIDE_OWNER_STATUSES) }))
    .and(getHelpSchema('from'))
    .and(getHelpSchema('to'))
    .and(
      isPrepaid(surroundings)
        ? getContactsSchema(t)
        : getDatesSchema({ t, ...surroundings }).and(
            z.object({ fromFlexible: z.boolean(), toFlexible: z.boolean() }),
          ),
    );
}

export function getPlacesSchema({ t }: WithTranslation) {
  const placeSchema = z.looseObject({});
  const locationSchema = getFormattedLocationObjectShape({ t });
  return z.object({
    fromGeocodedLocation: placeSchema,
    fromFormattedLocation: locationSchema,
    toGeocodedLocation: placeSchema,
    toFormattedLocation: locationSchema,
  });
}

/** Days that have passed are refused for a new ride, and accepted while a published one is edited. */
export function getDatesSchema({ t, screenParams }: StepSurroundings & { t: Translate<'form'> }) {
  const isNew = screenParams.rideType !== undefined;
  return z.object({
    pickupDatesRange: z
      .custom<DatesRange | undefined>()
      .refine((range) => Boolean(range?.start && range.end), t('required'))
      .refine((range) => !isNew || !hasPassed(range), t('dateMustBeInFuture')),
  });
}

export const floorSchema = getNumberSchema({ min: 0 });

/** The floor is required only where help is needed. */
function getHelpSchema(end: 'from' | 'to') {
  const needHelp = `${end}NeedHelp`;
  return z.discriminatedUnion(needHelp, [
    z.object({ [needHelp]: z.literal(true), [`${end}Floor`]: floorSchema }),
    z.object({ [needHelp]: z.literal(false) }),
  ]);
}

function getContactsSchema(t: Translate<'form'>) {
  return z.object({
    fromComplementaryInfos: optionalTextSchema,
    fromContactFirstName: textSchema,
    fromContactLastName: textSchema,
    fromContactEmailAddress: emailSchema,
    fromContactPhone: getPhoneNumberValidationSchema({ required: true, t }),
    toComplementaryInfos: optionalTextSchema,
    toContactFirstName: textSchema,
    toContactLastName: textSchema,
    toContactEmailAddress: emailSchema,
    toContactPhone: getPhoneNumberValidationSchema({ required: false, t }),
  });
}
