import { createRequiredContext } from '@/core/createRequiredContext';
import type { Offer } from '@/api/records/offer';
import type { CreditCard } from '@/api/records/payments';
import type { Ride } from '@/api/records/ride';
import type { RideDeliveryInfos } from '@/api/records/rideDeliveryInfos';
import { handOnToSheets } from '@/components/sheets/screenContexts';
import type { FieldValues } from 'react-hook-form';
import type { BookRideStepsValues } from './bookRideSteps';

export interface BookingRecords {
  ride: Ride;
  offer: Offer;
  /** null until the addresses are first given. */
  deliveryInfos: RideDeliveryInfos | null;
  creditCards: CreditCard[];
}

interface BookRideStackContextValue extends BookingRecords {
  rideId: number;
  offerId: number;
  stepsValues: BookRideStepsValues;
  setStepValues: (step: string, values: FieldValues) => void;
  /** Whether money is on its way: nobody leaves meanwhile. */
  isPaying: boolean;
  setIsPaying: (isPaying: boolean) => void;
}

export const [BookRideStackContext, useBookRideStack] =
  createRequiredContext<BookRideStackContextValue>('BookRideStackContext');
handOnToSheets(BookRideStackContext);
