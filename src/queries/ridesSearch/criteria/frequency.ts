import type { Route, RoutePayload } from '@/api/records/route';
import type { SearchRidesData } from '@/api/records/rideSearch';
import { toDay } from '@/core/days';
import { z } from 'zod';

/** Whether the carrier travels regularly or once, in the order of the form. */
export const FREQUENCY_TYPES = ['recurring', 'once'] as const;
export type FrequencyType = (typeof FREQUENCY_TYPES)[number];

/** When the carrier travels: on days of the week, or on dates. */
export interface FrequencyQueries {
  frequencyType: FrequencyType;
  /** The day of departure, null while the user must still choose it. */
  startDate?: Date | null;
  endDate?: Date;
  /** 0 is Monday. */
  fromWeekDays?: number[];
  toWeekDays?: number[];
}

/** Every day of the week. */
export const defaultWeekDays = [0, 1, 2, 3, 4, 5, 6];

export const FREQUENCY_FIELDS_DEFAULT_VALUES = {
  frequencyType: 'recurring',
  startDate: undefined,
  endDate: undefined,
  fromWeekDays: defaultWeekDays,
  toWeekDays: [],
} satisfies FrequencyQueries;

/** Every day in both directions. */
export const EVERY_DAY = {
  frequencyType: 'recurring',
  fromWeekDays: defaultWeekDays,
  toWeekDays: defaultWeekDays,
} satisfies FrequencyQueries;

/** Whether the last day of a single journey is over. */
export function isOver({ frequencyType, startDate, endDate }: FrequencyQueries): boolean {
  const lastDay = endDate ?? startDate;
  return frequencyType === 'once' && Boolean(lastDay) && toDay(lastDay!) < toDay(new Date());
}

/** Dates that are missing in the form of a saved route, which then asks for new ones. */
export const MISSING_DATES = { startDate: null, endDate: undefined } satisfies Partial<FrequencyQueries>;

const weekDaysSchema = z.array(z.number());

/** Converts the null of a cleared date field to undefined. */
const optionalDateSchema = z
  .date()
  .nullish()
  .transform((date) => date ?? undefined);

export const FREQUENCY_SCHEMA = z.intersection(
  z.object({ endDate: optionalDateSchema, toWeekDays: weekDaysSchema.optional() }),
  z.discriminatedUnion('frequencyType', [
    z.object({
      frequencyType: z.literal('once'),
      startDate: z.date(),
      fromWeekDays: weekDaysSchema.optional(),
    }),
    z.object({
      frequencyType: z.literal('recurring'),
      startDate: optionalDateSchema,
      fromWeekDays: weekDaysSchema.min(1),
    }),
  ]),
);

export function getDateData(
  queries?: FrequencyQueries,
): Pick<
  SearchRidesData,
  'kind' | 'date_outward_path' | 'date_return_path' | 'outward_path_weekdays' | 'return_path_weekdays'
> {
  if (!queries) return { kind: 0 };
  const { frequencyType, startDate, endDate, fromWeekDays, toWeekDays } = queries;

  return frequencyType === 'once'
    ? { kind: 0, date_outward_path: startDate?.toISOString(), date_return_path: endDate?.toISOString() }
    : {
        kind: 1,
        outward_path_weekdays: fromWeekDays ?? defaultWeekDays,
        return_path_weekdays: toWeekDays,
      };
}

export function getRouteDateData({
  frequencyType,
  startDate,
  endDate,
  fromWeekDays = [],
  toWeekDays,
}: FrequencyQueries): Pick<
  RoutePayload,
  'kind' | 'date_outward_path' | 'date_return_path' | 'outward_path_weekdays' | 'return_path_weekdays'
> {
  if (frequencyType === 'recurring') {
    return {
      kind: 'recurring',
      outward_path_weekdays: fromWeekDays,
      ...(toWeekDays && { return_path_weekdays: toWeekDays }),
    };
  }
  return {
    kind: 'ponctual',
    ...(startDate && { date_outward_path: getLocalDateText(startDate) }),
    ...(endDate && { date_return_path: getLocalDateText(endDate) }),
  };
}

/** Returns a text like "Thu Dec 17 2026 18:30:00 GMT+0100": saved routes keep the carrier's time zone. */
function getLocalDateText(date: Date): string {
  return date.toString().replace(/ \(.*\)$/, '');
}

export function getFrequencyOfRoute({
  kind,
  outward_path_weekdays,
  return_path_weekdays,
  date_outward_path,
  date_return_path,
}: Route): FrequencyQueries {
  if (kind === 'recurring') {
    return {
      frequencyType: 'recurring',
      fromWeekDays: [...new Set(outward_path_weekdays)],
      toWeekDays: [...new Set(return_path_weekdays)],
    };
  }
  return {
    frequencyType: 'once',
    startDate: date_outward_path ? new Date(date_outward_path) : undefined,
    endDate: date_return_path ? new Date(date_return_path) : undefined,
  };
}
