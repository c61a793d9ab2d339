import { createRequiredContext } from '@/core/createRequiredContext';
import type { Ride } from '@/api/records/ride';
import { handOnToSheets } from '@/components/sheets/screenContexts';
import type { FieldValues } from 'react-hook-form';
import type { RideStepsValues } from '../stepsValues';
import type { SavedRide } from './saveRide';

interface EditRideStackContextValue {
  /** The ride as it was when the edit was opened. A refetch does not change it. */
  ride: Ride;
  /**
   * What the server already has of the edit. All steps share it, so that a second try to save sends only what is
   * missing.
   */
  saved: SavedRide;
  stepsValues: RideStepsValues;
  setStepValues: (step: string, values: FieldValues) => void;
}

export const [EditRideStackContext, useEditRideStack] =
  createRequiredContext<EditRideStackContextValue>('EditRideStackContext');
handOnToSheets(EditRideStackContext);
