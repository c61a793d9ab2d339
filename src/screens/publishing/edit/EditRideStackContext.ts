import type { Ride } from '@/api/records/ride';
import { handOnToSheets } from '@/components/sheets/screenContexts';
import type { FieldValues } from 'react-hook-form';
import { createContext, use } from 'react';
import type { RideStepsValues } from '../stepsValues';

interface EditRideStackContextValue {
  /** As it was when the edit was opened: what happens to it meanwhile changes nothing here. */
  ride: Ride;
  stepsValues: RideStepsValues;
  setStepValues: (step: string, values: FieldValues) => void;
}

export const EditRideStackContext = handOnToSheets(createContext<EditRideStackContextValue | null>(null));

export function useEditRideStack(): EditRideStackContextValue {
  const value = use(EditRideStackContext);
  if (!value) throw new Error('[useEditRideStack] There is no EditRideStackContext around this.');
  return value;
}
