import { createRequiredContext } from '@/core/createRequiredContext';
import type { Offer } from '@/api/records/offer';
import type { CreditCard } from '@/api/records/payments';
import type { Ride } from '@/api/records/ride';
import type { RideDeliveryInfos } from '@/api/records/rideDeliveryInfos';
import type { ConnectedStackRoutes } from '@/app/routes';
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

export type EndBooking = <Name extends 'RideTransaction' | 'RideBookedWithoutPayment'>(
  name: Name,
  params: ConnectedStackRoutes[Name],
) => void;

interface BookRideStackContextValue extends BookingRecords {
  rideId: number;
  offerId: number;
  stepsValues: BookRideStepsValues;
  setStepValues: (step: string, values: FieldValues) => void;
  /** Puts a screen in the wizard's place, whatever has been opened over it. */
  endWith: EndBooking;
}

export const [BookRideStackContext, useBookRideStack] =
  createRequiredContext<BookRideStackContextValue>('BookRideStackContext');
handOnToSheets(BookRideStackContext);
