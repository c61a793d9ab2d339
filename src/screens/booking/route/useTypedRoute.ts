import { isDeepEqual } from '@/forms/isDeepEqual';
import { useKeptValues } from '@/forms/useKeptForm';
import { useStepFormDefaultValues } from '@/forms/wizard/StepForm';
import { useEffect, useEffectEvent } from 'react';
import { useFormContext } from 'react-hook-form';
import { useBookRideStack } from '../BookRideStackContext';
import type { BookRouteStepValues } from './bookRouteStepData';

/** The addresses and contacts that were typed for a booking and are not on the server yet. */
export const useTypedRoute = (offerId: number) => useKeptValues<BookRouteStepValues>(`booking ${offerId}`);

/** Stores what is typed: owners look up contacts in other apps, and Android may end this one meanwhile. */
export function useKeepTypedRoute(): void {
  const { write } = useTypedRoute(useBookRideStack().offerId);
  const { subscribe } = useFormContext<BookRouteStepValues>();
  const defaultValues = useStepFormDefaultValues();
  const keep = useEffectEvent((values: BookRouteStepValues) => {
    if (!isDeepEqual(values, defaultValues)) write(withoutTimes(values));
  });
  useEffect(
    () => subscribe({ formState: { values: true }, callback: ({ values }) => keep(values) }),
    [subscribe],
  );
}

/** Days and times come from the offer, which may change. */
const withoutTimes = ({ start, destination }: BookRouteStepValues): BookRouteStepValues => ({
  start: { ...start, date: undefined, slot: undefined },
  destination: { ...destination, date: undefined, slot: undefined },
});
