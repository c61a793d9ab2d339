import type { SaleChannel } from '../enumerations/payments';
import type { Offer } from '../records/offer';
import type {
  AppliedCoupon,
  AvailablePaymentMethod,
  CardRegistration,
  CreditCard,
  PayIn,
} from '../records/payments';
import { defineEndpoints } from '../transport/defineEndpoints';
import { path } from '../transport/path';
import type { RequestOptions } from '../transport/types';

interface OfferArguments {
  rideId: number;
  offerId: number;
}

interface NewCardCharge extends OfferArguments {
  /** `registrationData` and `cardRegistrationId` come from the payment provider, which registers the card. */
  registrationData: string;
  cardRegistrationId: string;
  cardToSave: boolean;
  returnUrl: string;
}

interface RegisteredCardCharge extends OfferArguments {
  cardRegisteredId: CreditCard['id'] | string;
  returnUrl: string;
}

interface InstallmentsCharge {
  rideId: number;
  /** The offer to pay. Missing for a ride that is paid before a carrier has made an offer. */
  offerId?: number;
  birthName: string;
  birthPostalCode: string;
  saleChannel: SaleChannel;
  successUrl: string;
  backUrl: string;
}

interface PaymentMethods {
  payment_methods_available: AvailablePaymentMethod[];
}

export const createCheckoutEndpoints = defineEndpoints(({ get, post, remove }) => ({
  applyCoupon: (
    { code, rideId, offerId }: { code: string; rideId: number; offerId?: number },
    options?: RequestOptions,
  ) => post<AppliedCoupon>('/coupons', { payload: { code, ride_id: rideId, offer_id: offerId }, options }),

  /** Without an insurance (null), removes the paid insurance. */
  applyInsurance: (
    { rideId, offerId, insurance }: OfferArguments & { insurance: number | string | null },
    options?: RequestOptions,
  ) =>
    post<Offer>(path`/rides/${rideId}/offers/${offerId}/insurance`, {
      payload: { offer: { insurance_id: insurance } },
      options,
    }),

  getCardRegistration: ({ rideId, offerId }: OfferArguments, options?: RequestOptions) =>
    get<CardRegistration>(path`/rides/${rideId}/offers/${offerId}/checkouts/cardregistrations`, { options }),

  getRideAvailablePaymentMethods: (rideId: number, options?: RequestOptions) =>
    get<PaymentMethods>(path`/rides/${rideId}/checkouts/payment_methods_available`, { options }),

  getOfferAvailablePaymentMethods: ({ rideId, offerId }: OfferArguments, options?: RequestOptions) =>
    get<PaymentMethods>(path`/rides/${rideId}/offers/${offerId}/checkouts/payment_methods_available`, {
      options,
    }),

  chargeNewCard: (
    { rideId, offerId, registrationData, cardRegistrationId, cardToSave, returnUrl }: NewCardCharge,
    options?: RequestOptions,
  ) =>
    post<PayIn[]>(getChargePath({ rideId, offerId }), {
      payload: {
        card: {
          registration_data: registrationData,
          card_registration_id: cardRegistrationId,
          card_to_save: cardToSave,
          return_url: returnUrl,
        },
      },
      options,
    }),

  chargeRegisteredCard: (
    { rideId, offerId, cardRegisteredId, returnUrl }: RegisteredCardCharge,
    options?: RequestOptions,
  ) =>
    post<PayIn[]>(getChargePath({ rideId, offerId }), {
      payload: { card: { card_id: cardRegisteredId, return_url: returnUrl } },
      options,
    }),

  chargeWallet: ({ rideId, offerId }: OfferArguments, options?: RequestOptions) =>
    post<PayIn[]>(getChargePath({ rideId, offerId }), { options }),

  chargeInstallments: (
    { rideId, offerId, birthName, birthPostalCode, saleChannel, successUrl, backUrl }: InstallmentsCharge,
    options?: RequestOptions,
  ) =>
    post<PayIn[]>(getChargePath({ rideId, offerId }), {
      payload: {
        floa: {
          birth_name: birthName,
          birth_zipcode: birthPostalCode,
          sale_channel: saleChannel,
          url_success: successUrl,
          url_back: backUrl,
        },
      },
      options,
    }),

  completeRideWithoutPayment: ({ rideId, offerId }: OfferArguments, options?: RequestOptions) =>
    post<Offer>(path`/rides/${rideId}/offers/${offerId}/checkouts/complete`, { options }),

  getCreditCards: (options?: RequestOptions) => get<CreditCard[]>('/credit_cards', { options }),

  deleteCreditCard: (cardId: number, options?: RequestOptions) =>
    remove(path`/credit_cards/${cardId}`, { options }),
}));

function getChargePath({ rideId, offerId }: Pick<InstallmentsCharge, 'rideId' | 'offerId'>): string {
  return offerId === undefined
    ? path`/rides/${rideId}/checkouts/charge`
    : path`/rides/${rideId}/offers/${offerId}/checkouts/charge`;
}
