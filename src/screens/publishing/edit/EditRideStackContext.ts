import { createRequiredContext } from '@/core/createRequiredContext';
import type { Ride } from '@/api/records/ride';
import { handOnToSheets } from '@/components/sheets/screenContexts';
import type { FieldValues } from 'react-hook-form';
import type { RideStepsValues } from '../stepsValues';
import type { SavedRide } from './saveRide';

interface EditRideStackContextValue {
  /** As it was when the edit was opened: what happens to it meanwhile changes nothing here. */
  ride: Ride;
  /** Belongs to the edit: whoever goes back, changes something and saves again sends only what is missing. */
  saved: SavedRide;
  stepsValues: RideStepsValues;
  setStepValues: (step: string, values: FieldValues) => void;
}

export const [EditRideStackContext, useEditRideStack] =
  createRequiredContext<EditRideStackContextValue>('EditRideStackContext');
handOnToSheets(EditRideStackContext);
