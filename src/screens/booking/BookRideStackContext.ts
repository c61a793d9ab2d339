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
  /** The addresses and contacts of the delivery, null until the owner has first given them. */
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
  /** Replaces the wizard by a screen, even if other screens are open above the wizard. */
  endWith: EndBooking;
}

export const [BookRideStackContext, useBookRideStack] =
  createRequiredContext<BookRideStackContextValue>('BookRideStackContext');
handOnToSheets(BookRideStackContext);
